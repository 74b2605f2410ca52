/*
 * Builds a scene with two windows of buttons that exercise the music and sound classes. In the
 * left window a click sends a message named after the button, Ears receives it, and its answer
 * switches the music state and calls one of the players. The right window calls the sound players
 * directly. The music objects share the same three audio controllers, so states and players act on
 * the same sources.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>A test page for changes between pieces of music. In the game, <see cref="AmbientMusicSys"/> plays them.</summary>
static class JukeboxPage
{
    /// <summary>
    /// Distance from one row to the next. A button is 92 high, so 12 remain between two of them.
    /// </summary>
    const float Step = 104;

    public static SceneDefinition Scene { get; } = new("jukebox", static scene =>
    {
        foreach (var root in Build()) scene.Add(root);
    });

    /// <summary>
    /// Returns the root objects of the scene. The parts are connected first, because states,
    /// players and buttons refer to each other.
    /// </summary>
    static IEnumerable<SceneObject> Build()
    {
        // Town has two tracks in its pool, the other two sources have one each.
        var (town, battle, moon) = (
            Source("Town", Sounds.DayMusic, Sounds.NightMusic),
            Source("Battle", Sounds.BattleMusic),
            Source("Blood moon", Sounds.BloodMoonMusic));
        var (townMusic, moonMusic) = (town.Require<AudioController>(), moon.Require<AudioController>());
        var pieces = new MusicManager { townMusicSource = townMusic, battleMusicSource = battle.Require<AudioController>() };
        var moons = new DayNightMusicTest { _ambientMusic = townMusic, _bloodMoonMusic = moonMusic };

        // These two states point at each other, so one link can be set only after both exist. A
        // new state must also be passed to Mind below.
        var usual = new EnvironmentMusicState { stateID = "idle", _environmentMusicController = townMusic };
        var other = new BloodMoonMusicState { stateID = "other", _environmentMusicState = usual, _bloodMoonAudioController = moonMusic };
        var endless = new BloodMoonStateMusicOny { stateID = "endless", musicController = townMusic, bloodMoonMusic = moonMusic };
        usual._bloodMoonMusicState = other;
        var mind = Pieces.Mind(usual, other, endless);

        var messages = new MessageInvoker();
        // Each key serves three times: as the message, as the button's place in the window, and as
        // the end of the text id "jukebox.{name}". A new entry needs a text with that id. The
        // "endless" answer only switches the state and starts no music itself.
        var ears = new Ears
        {
            answers =
            {
                { "town", () => Play(usual, () => pieces.PlayTownMusic()) }, { "battle", () => Play(other, () => pieces.PlayBattleMusic()) },
                { "blood-moon", () => Play(other, moons.PlayBloodMoonMusic) }, { "dawn", () => Play(usual, moons.StopBloodMoonMusic) },
                { "endless", () => mind.SwitchState(endless) },
            },
        };
        var (user, init, day) = (new PageUser().Root, new GlobalInitSystems(), new DayNightCycle());
        // Takes the row after the five buttons: -110 - 5 * 104 = -630. A sixth answer would be
        // placed at -610 and overlap it.
        var volume = Slider(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -110 - 5 * Step), Size = new(420, 60) }, -40, 0);
        // Set to the top of its range before the MusicSlider is added.
        volume.Require<Slider>().Value = 0;
        volume.Add(new MusicSlider { backgroundMusic = moons });
        return
        [
            user, new("Camera") { Components = { new Camera(), new AudioListener() } },
            new("Clock")
            {
                Components =
                {
                    new GlobalInitSysInstaller(init),
                    new GameEventBusInstaller(),
                    new DayCycleInstaller(day),
                    init,
                    day,
                },
            },
            new("Music") { Components = { pieces, moons, messages, ears, mind, mind.allPossibleStates }, Children = { town, battle, moon } },
            Screen("Jukebox", ScreenOrder.Menu,
                Window(new UIRect { AnchoredPosition = new(-330, 0), Size = new(620, 760) }, Phrase.Of("jukebox.title"),
                    [.. ears.answers.Keys.Select((name, place) => Choice(place, Phrase.Of($"jukebox.{name}"), () => messages.InvokeMessage(name))), volume]),
                Effects(user.Require<SoundsPlayer>())),
        ];

        // Switches the state before it changes the music, so whatever the state does on entry
        // comes before the explicit call.
        void Play(State state, Action change)
        {
            mind.SwitchState(state);
            change();
        }
    }

    /// <summary>Tests the other ways to play a sound.</summary>
    static SceneObject Effects(SoundsPlayer player)
    {
        // The flag is a local variable captured by the button's handler and by the loop's
        // condition, so both see the same value.
        var (voice, volume, isHeld) = (new AudioManager(), new AmbientAudioPlayer(), false);
        var window = Window(new UIRect { AnchoredPosition = new(330, 0), Size = new(620, 760) }, Phrase.Of("jukebox.sounds"),
            Choice(0, Phrase.Of("jukebox.in-turn"), () => voice.PlayAudioSuccessively(Sounds.ZombieGroan)),
            Choice(1, Phrase.Of("jukebox.as-music"), () => player.PlayOneTimeWithCustomMixer(Sounds.Alarm, SoundGroups.Music)),
            Choice(2, Phrase.Of("jukebox.until-again"), () =>
            {
                // The first click sets the flag and starts the loop. The second clears it, which
                // makes the loop's condition false, so no separate call to stop is needed.
                isHeld = !isHeld;
                if (isHeld) player.PlayLoopedWhileConditionTrue(Sounds.Heartbeat, () => isHeld, getNewClipEveryCycle: true);
            }),
            Choice(3, Phrase.Of("jukebox.louder"), volume.IncreaseAudioVolume),
            Choice(4, Phrase.Of("jukebox.quieter"), volume.DecreaseAudioVolume),
            Choice(5, Phrase.Of("jukebox.after-another"), () => player.StartRoutine(OneAfterAnother(player))));
        // The voice and the volume player must be components of an object in the scene, so they
        // get a child of the window.
        window.Children.Add(new SceneObject("Voice") { Components = { Pieces.Heard(voice, everywhere: true), volume } });
        return window;
    }

    /// <summary>
    /// Waits for the routine of one sound before it starts the next, so the three follow each other
    /// and do not overlap.
    /// </summary>
    static IEnumerator<Wait> OneAfterAnother(SoundsPlayer player)
    {
        foreach (var sound in (SoundProvider[])[Sounds.WaveAlert, Sounds.Alarm, Sounds.Cheers])
            yield return Wait.For(player.StartRoutine(player.OneTimePlayingProcess(sound)));
    }

    /// <summary>
    /// Place counts rows from 0: row 0 hangs 90 below the top of the window, row 4 at 90 + 4 * 104
    /// = 506.
    /// </summary>
    static SceneObject Choice(int place, Phrase name, Action onClick) =>
        Button(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -90 - place * Step), Size = new(420, 92) }, name, onClick);

    /// <summary>
    /// The source and its controller go on one object, and callers fetch the controller with
    /// Require.
    /// </summary>
    internal static SceneObject Source(string name, params AudioClip[] tracks) => new(name)
    {
        Components =
        {
            new AudioSource { Everywhere = true, Priority = 0, Volume = 0.9f, Group = SoundGroups.Music },
            new AudioController { _soundPool = new AudioPool(tracks) },
        },
    };

    /// <summary>
    /// Connects message names to actions for as long as it is enabled.
    /// </summary>
    sealed class Ears : Component
    {
        /// <summary>
        /// Ordered, because the index of a key decides the row of its button. Fill it before the
        /// component is enabled: entries added later are not listened to until it is enabled again.
        /// </summary>
        public readonly OrderedDictionary<string, Action> answers = [];

        protected override void OnEnabled()
        {
            foreach (var (message, answer) in answers) MessageSystem.StartListening(message, answer);
        }

        /// <summary>
        /// Removes the same delegates that OnEnabled registered, so an answer must not be replaced
        /// in between.
        /// </summary>
        protected override void OnDisabled()
        {
            foreach (var (message, answer) in answers) MessageSystem.StopListening(message, answer);
        }
    }
}
