/*
 * Builds the scene object that carries the sound settings at its root and has one child each for
 * music, interface sounds and fires. Every child is assembled bottom up: sources and pools come
 * first as local variables, then the components that use them, and the installer last. The locals
 * matter because one instance must appear both in the Components list and in the field or
 * constructor of its user. The clip names without a prefix, such as AcornTheme, come from the
 * static using.
 */
using static Fenholt.Effects.AmbienceClip;

namespace Fenholt.Scenes;

/// <summary>The sounds of the interface, and the music of every scene.</summary>
static class ProgramSound
{
    public static SceneObject Build()
    {
        var running = new SoundGlobalSettings();
        return new SceneObject("Sound")
        {
            Components = { running, new SoundInstaller(running) },
            Children = { Music(), Interface(), Fires() },
        };
    }

    public static SceneObject Music()
    {
        // The same source is set as _musicSource and listed as a component below. A second
        // AudioSource in either place would separate the player from the source in the scene.
        var source = new AudioSource { Everywhere = true, Priority = 0, Volume = 0.8f, Group = SoundGroups.Music };
        // Scenes find their music in two steps: ambienceByScenes gives a clip name, and
        // ambienceClips gives the sound for it. SceneNames.Meta leads to AcornTheme and from there
        // to Sounds.MenuMusic, which ReturningHome shares.
        var music = new AmbientMusicSys
        {
            _musicSource = source, fader = new AudioController(),
            ambienceClips =
            [
                new(AcornTheme, Sounds.MenuMusic), new(Daytime, Sounds.DayMusic), new(Nighttime, Sounds.NightMusic),
                new(ReturningHome, Sounds.MenuMusic), new(CryptSweep, Sounds.Cave),
                new(Battle, Sounds.BattleMusic), new(BloodMoon, Sounds.BloodMoonMusic), new(Victory, Sounds.WinMusic), new(Defeat, Sounds.LossMusic),
            ],
            // Levels choose their own music.
            ambienceByScenes = [new(SceneNames.Meta, AcornTheme)],
            // The menu has its own player, which fades its music in.
            sceneIDToDeactivateMusic = SceneNames.Menu,
        };
        return new SceneObject("Music") { Components = { source, music.fader, music, new AmbientMusicSysInstaller(music) } };
    }

    static SceneObject Interface()
    {
        // Handed to the factory as its donor; the factory in turn goes to the player, which fixes
        // the order of these three lines.
        var source = new AudioSource { Everywhere = true, Group = SoundGroups.Sounds };
        var factory = new AudioSourceFactory { _donor = source };
        var player = new SoundsPlayer { _audioSourceFactory = factory };
        return new SceneObject("Interface") { Components = { source, factory, player, new SoundsPlayerInstaller(player) } };
    }

    static SceneObject Fires()
    {
        // Shared between the component list and fires. Unlike the other two sources, the one
        // listed beside it leaves Everywhere unset.
        var manager = new AudioManager { changePitch = false };
        var fires = new CommonAudioManager { _commonAudioPool = new AudioPool(Sounds.Fire), _audioManager = manager };
        return new SceneObject("Fires")
        {
            Components =
            {
                new AudioSource { Volume = 0.5f, Group = SoundGroups.Sounds }, manager, fires,
                new CommonAudioManagerInstaller(fires),
            },
        };
    }
}
