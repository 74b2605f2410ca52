/*
 * Takes AmbientMusicSys through several scene changes and checks the clip, the playing state and
 * the volume of its one AudioSource. Each change goes through the loader, and the music follows
 * with the clip that ambienceByScenes names. The volume the source starts with, 0.8, is the usual
 * one that a change brings back.
 */
namespace Fenholt.Tests;

public class AmbientMusicTests
{
    [Fact]
    public void Each_scene_has_its_music_at_the_usual_volume()
    {
        AudioClip theme = new("theme", 1, 100, new float[100]), night = new("night", 1, 100, new float[100]);
        var (loader, source) = (new SceneLoaderService(), new AudioSource { Volume = 0.8f });
        var music = new AmbientMusicSys
        {
            _musicSource = source, fader = new AudioController(), defAmbience = AmbienceClip.AcornTheme, sceneIDToDeactivateMusic = "silent",
            ambienceClips = [new(AmbienceClip.AcornTheme, theme), new(AmbienceClip.Nighttime, night)],
            ambienceByScenes = [new("level", AmbienceClip.Nighttime)],
        };
        using var world = new World(new WorldOptions
        {
            Install = bindings => bindings.Bind(loader),
            Scenes = [new("level", static _ => { }), new("silent", static _ => { }), new("other", static _ => { })],
        });
        world.Scenes.Lasting.Add(new SceneObject { Components = { loader, source, music.fader, music } });
        // Before the first GoTo the default clip plays.
        Assert.Equal((theme, true), (source.Clip, source.IsPlaying));

        music.ChangeVolume(0.35f);
        GoTo("level");
        Assert.Equal((night, true, 0.8f), (source.Clip, source.IsPlaying, source.Volume));

        // In the silent scene the music stops and the lowered 0.35 stays. Only the next scene
        // brings 0.8 back, though nothing plays there.
        music.ChangeVolume(0.35f);
        GoTo("silent");
        Assert.Equal((false, 0.35f), (source.IsPlaying, source.Volume));
        GoTo("other");
        Assert.Equal((false, 0.8f), (source.IsPlaying, source.Volume));

        void GoTo(string scene)
        {
            loader.LoadScene(scene, withtransition: false, withDelay: false, seconds: 0);
            // Thirty steps of 0.02 give the load and the change of music 0.6 seconds.
            for (var frame = 0; frame < 30; frame++) world.Step(0.02f);
        }
    }
}
