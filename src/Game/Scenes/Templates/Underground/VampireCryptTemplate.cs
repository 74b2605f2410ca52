/*
 * Builds the crypt as one tree of scene objects and wires their components to each other. Build
 * makes the vampires, coffins, candles and gate first, then the context, spawners and pentagram
 * that refer to them, then the states of a visit, and hangs everything under the chamber at the
 * end. Where two objects need each other, both are made first and the missing reference is set
 * afterwards. Animators, audio managers and lights are handed to several components as the same
 * instance, so making a second one for the scene would cut the link between what is controlled and
 * what is seen.
 */
using static Fenholt.Scenes.DepthsValues;

namespace Fenholt.Scenes;

/// <summary>The vampires' crypt, with three coffins, a gate, a cage and a pentagram.</summary>
static class VampireCryptTemplate
{
    /// <summary>
    /// Apart from the two heights, these are x positions inside the chamber. WayOut goes to the
    /// chamber, the stairs and the daylight alike, and Gate to the bars, the caged zombie and the
    /// point the zombies move to, so a change here moves each group together.
    /// </summary>
    const float WayOut = 18, Cage = 11, Sign = 4.5f, Gate = -16.5f, CandleHeight = 5.2f, AboveSkull = 6.3f;

    /// <summary>
    /// The order of the coffins matters: index 0, at -2, gets the separate lid and has the lord
    /// beside it, and index 1, in the middle, gets the dust. Vampires and coffins are both made
    /// from this array, so the same index means the same place. Each candle position yields a flame
    /// and a sconce.
    /// </summary>
    static readonly float[] s_coffins = [-2, -6.5f, -11], s_candles = [14.5f, 7.5f, -4.2f, -13.5f];

    static readonly Color s_candleLight = new(1.05f, 0.72f, 0.95f);

    /// <summary>The lid falls to the floor.</summary>
    static readonly AnimatorController s_coffin = Opens("OpenCoffin", new("Open", 0.7, loops: false)
    {
        { "lid", (0, 0, 0, 0, 1), (0.2, -3, 0, 0, 1), (0.3, 3, 0, 0, 1), (0.75, 0, 0, 190, 0.12), (0.85, 0, 0, 186, 0.16), (1, 0, 0, 192, 0.08) },
    });

    /// <summary>Zombies push the gate three times before it falls.</summary>
    static readonly AnimatorController s_gate = Opens("ForceDoor", new("Force", 1.1, loops: false)
    {
        {
            "bars", (0, 0, 0, 0, 1), (0.1, 2, 0, 0, 1.03), (0.2, 0, 0, 0, 1), (0.35, -3, 0, 0, 1.04), (0.45, 0, 0, 0, 1),
            (0.6, 3, 0, 0, 1.05), (0.7, 0, 0, 0, 1), (0.92, 0, 0, 200, 0.1), (1, 0, 0, 204, 0.06)
        },
    });

    /// <summary>
    /// The parameters are only wired in here: hunt supplies the quests Find, Strike and Stake to
    /// the zone, the states and the lord, end goes to the last dialogue, and screen to the scene in
    /// which the vampires rise.
    /// </summary>
    public static Chamber Build(Player hero, Hunt hunt, DemoEndSequenceEnabler end, CutsceneScreen screen)
    {
        var chamber = new Chamber("crypt", hero, VampireCrypt, CryptWidth, WayOut, CryptLight, hintHeight: AboveSkull);
        var vampires = Array.ConvertAll(s_coffins, Sleeper);
        var coffins = Array.ConvertAll(s_coffins, Coffin);
        var candles = Array.ConvertAll(s_candles, Candle);
        var things = Things(coffins, candles);

        // The box is 6 high with its centre at 3, so it reaches from the floor at 0 up to 6. The
        // same zone limits the context and is the place that the Find quest is bound to.
        var zone = new MoveZone { col = new BoxCollider { IsTrigger = true, Center = new(0, 3, 0), Size = new(CryptWidth, 6, 1) } };
        // The spawner refers to the context, while the context's TriggerZone refers to the
        // spawner. That is why the context is made without its TriggerZone, which follows once the
        // spawner, the zombies and the pentagram exist.
        var context = new VampireDungeonContext { VampiresGO = vampires, _moveZone = zone };
        var spawner = new VampireSpawner { _dungeonContext = context };
        var voice = Voice("Voice", -6);
        // Takes the animator that Things made for the gate, so the zombies force the very bars
        // that hang in the scene.
        var zombies = BehindGate(things._dungeonAnimator, voice.Require<AudioManager>());
        var (sign, light) = Pentagram();
        context.TriggerZone = new()
        {
            pentagramController = light, pentagramFadeTime = 0.6f, _zombieSpawner = zombies, _vampireSpawner = spawner, _envController = things,
            _defaultAudioManager = zombies.zombieAudioManager, _vampireScreamPool = Sounds.VampireHiss,
        };
        sign.Add(context.TriggerZone);

        // The lord's place is -2 - 2 = -4, between the coffins at -2 and -6.5.
        var (prison, lord) = (new CryptPrison(Cage), VampireLord.Build(s_coffins[0] - 2, LordsWords, hunt.Stake));
        var rise = new VampiresRise(screen, context, prison.Calls, light.Object, s_coffins);
        var last = new LastQuestDialogueController
        {
            _conversationLines_Monk = EldersWarning, _redMoonLines = RedMoonRises, _linesAfterEnd = MorningAfterEnd, _demoEndEnabler = end,
        };
        // RandomClip is read once, so this source keeps the clip drawn while building.
        var lids = new AudioSource { Clip = Sounds.Collapse.RandomClip, Group = SoundGroups.Sounds };
        var guards = new WaveMaster();
        // Its _dungeonSleepState is still missing, because the sleep state is made in Visit, which
        // sets it.
        var quiet = new DungeonInActiveState
        {
            stateID = "quiet", lockedUnitController = prison.Controller, _draculaAppearence = lord.Require<DraculaAppearence>(), _lastQuestController = last,
            _dungeonContext = context, _environment = things, _zombieSpawner = zombies, _entranceSpawner = guards, _daysToWait = QuietDays,
        };
        var words = chamber.Entrance.GetBelow<WorldText>(includeInactive: true)!;
        // The text at the entrance follows the state of the crypt: true shows "way.empty-crypt",
        // false goes back to "way.crypt".
        quiet.onQuiet.Bind(isQuiet => words.Phrase = isQuiet ? Phrase.Of("way.empty-crypt") : Phrase.Of("way.crypt"));
        var states = Visit(hunt, context, spawner, things, zombies, lids, rise.Controller, quiet);

        chamber.Contents.Children.Add([new SceneObject("Calls") { Components = { prison.Calls } }, .. Furniture()]);
        // Components that were only referred to until now get their objects here. The gate's
        // animator must share an object with the grate's rig, since s_gate moves the "bars" part,
        // and the zombies' move point is a bare object that would otherwise belong to no scene.
        chamber.Root.Children.Add([
            .. coffins, .. vampires, .. candles, things._cagedZombie, voice, sign, prison.Root, lord, zombies.zombieMovePoint.Object, rise.Root,
            new SceneObject("Bars")
            {
                Position = new(Gate, 0, 0),
                Components = { new Rig { Figure = "props/grate", Layer = SortingLayer.Ground, Order = -10, HasRim = true }, things._dungeonAnimator },
            },
            new SceneObject("Dust") { Position = new(s_coffins[1], 2, 0), Components = { things._openCoffinVFX, lids } },
            new SceneObject("Zone") { Layer = CollisionLayers.Zone, Components = { zone.col, zone } },
            new SceneObject("Vampires")
            {
                Components =
                {
                    new VisitQuestBinder { _quest = hunt.Find, _place = zone }, guards, context, spawner, things, zombies, last, Pieces.Mind(states), states,
                },
            },
        ]);
        return chamber;
    }

    static ZombieSpawner BehindGate(Animator gate, AudioManager ears) => new()
    {
        _zombieCount = ZombiesBehindGate, zombieAudioManager = ears, zombieCryAudioPool = Sounds.ZombieGroan, dungeonAnimator = gate,
        zombie = Templates.RoomZombie, zombieMovePoint = new SceneObject("Gate") { Position = new(Gate, 0, 0) }.Transform,
    };

    /// <summary>Starts to glow when the hero steps on it, and wakes the vampires.</summary>
    static (SceneObject Sign, LightController Light) Pentagram()
    {
        // The controller sits on the same object as the light, and is returned so that both the
        // trigger zone and the vampires' rise use this one glow.
        var light = new LightController();
        var sign = Pieces.Range("Sign", new LightWeightSpotRange { layers = [CollisionLayers.Player] }, width: 4, height: 3);
        sign.Transform.LocalPosition = new(Sign, 0, 0);
        sign.Children.Add(new SceneObject("Glow")
        {
            Position = new(0, 0.4f, 0), Components = { new PointLight { Color = new(1.25f, 0.45f, 0.75f), OuterRadius = 7, Air = 0.2f }, light },
        });
        return (sign, light);
    }

    /// <summary>Connects everything that moves, burns or breaks.</summary>
    static DungeonEnvironmentController Things(SceneObject[] coffins, SceneObject[] candles)
    {
        // Linked to the part named "lid", the same name that the track in s_coffin moves.
        var lid = new SceneObject("Lid") { Components = { new PartLink { Part = "lid", ShowsPart = true } } };
        coffins[0].Children.Add(lid);
        var dust = DustTemplates.Cloud(30, (0.8f, 1.8f), new(12, 3));
        // Shares its x with the bars and has the Order -11, one below their -10, so that it shows
        // behind the grate.
        var caged = new SceneObject("Caged zombie")
        {
            Position = new(Gate, 0, 0),
            Components =
            {
                new Rig { Figure = "figures/zombie", Layer = SortingLayer.Ground, Order = -11 }, new Animator { Controller = Stage.Still(ZombieClips.Shamble) },
            },
        };
        // Require looks up the Animator of each coffin and the particle system of each candle, so
        // the objects passed in must come from Coffin and Candle. The animator for the gate is
        // made here but has no object yet; Build places it.
        return new()
        {
            _dungeonAnimator = new() { Controller = s_gate }, _coffins = Array.ConvertAll(coffins, static coffin => coffin.Require<Animator>()),
            _lightsVFX = Array.ConvertAll(candles, static candle => candle.Require<ParticleSystem>()), _openCoffinVFX = dust,
            _leftCoffingTop = lid, _cagedZombie = caged,
        };
    }

    /// <summary>Decoration without behaviour.</summary>
    static SceneObject[] Furniture()
    {
        // One object serves twice: it is a child of the stairs, where it links to their "glow-day"
        // part, and it is handed to Daylight.
        var sky = new SceneObject("Sky") { Components = { new PartLink { Part = "glow-day", ShowsPart = true } } };
        return
        [
            Standing("Stairs", WayOut, 0, new Rig { Figure = "props/crypt-stairs", Layer = SortingLayer.Ground, Order = -12, HasRim = true }, sky),
            Chamber.Daylight(WayOut, sky),
            .. s_candles.Select(static x =>
                Standing("Sconce", x, CandleHeight, new SpriteRenderer { Picture = "props/sconce", Layer = SortingLayer.Ground, Order = -14, HasRim = true })),
            Standing("Pentagram", Sign, -0.25f, new SpriteRenderer { Picture = "props/pentagram", Layer = SortingLayer.Default, Order = -80 }),
        ];
    }

    /// <summary>The states of a visit, from the hero's first step on the pentagram to the death of the vampires.</summary>
    static State[] Visit(
        Hunt hunt, VampireDungeonContext context, VampireSpawner spawner, DungeonEnvironmentController things, ZombieSpawner zombies, AudioSource lids,
        CutsceneController rise, DungeonInActiveState quiet)
    {
        // The states form a ring: sleep leads to fight directly or through scene, fight to lie,
        // and lie to quiet, back to sleep or back to fight. No order of creation can satisfy that,
        // so sleep, fight and quiet are completed by the assignment below.
        var sleep = new DungeonSleepState
        {
            stateID = "sleep", _dungeonContext = context, _vampireSpawner = spawner, _environmrntController = things,
            _zombieSpawner = zombies, _activateDugeonSounds = [lids], _warning = hunt.Strike.ConversationLines,
        };
        var fight = new DungeonActiveState { stateID = "fight", _dungeonContext = context };
        // Created after the other three because it needs all of its ways out at once: quiet, sleep
        // and fight.
        var lie = new DungeonVampireLayState
        {
            stateID = "lie", _dungeonInactiveState = quiet, _dungeonSleepState = sleep, _dungeonActiveState = fight,
            _dungeonContext = context, _vampireSpawner = spawner,
            _tryKillVampiresQuest = hunt.Strike, _timeToWakeUp = VampiresLieFor, _hateSpeechLines = HateSpeech,
            _characterDialogue = TheyGetUp,
        };
        var scene = new DungeonCutsceneState
        {
            stateID = "scene", _activeState = fight, _cutsceneController = rise, _vampireSpawner = spawner, _zombieSpawner = zombies,
        };
        (sleep._triggeredState, sleep._cutsceneState, fight._vampireLayState, quiet._dungeonSleepState) = (fight, scene, lie, sleep);
        return [sleep, scene, fight, lie, quiet];
    }

    /// <summary>
    /// Starts inactive, so nothing is seen of the vampire until something activates it. It lies at
    /// the x of the coffin with the same index.
    /// </summary>
    static SceneObject Sleeper(float x)
    {
        var vampire = Templates.RoomVampire.Build();
        (vampire.Active, vampire.Transform.LocalPosition) = (false, new(x, 0, 0));
        return vampire;
    }

    /// <summary>
    /// The controller is shared by the coffins, but each has its own Animator, so one can open
    /// while another stays shut.
    /// </summary>
    static SceneObject Coffin(float x) => new("Coffin")
    {
        Position = new(x, 0, 0),
        Components = { new Rig { Figure = "props/coffin", Layer = SortingLayer.Ground, Order = -6, HasRim = true }, new Animator { Controller = s_coffin } },
    };

    /// <summary>The flame and its light are switched off together.</summary>
    static SceneObject Candle(float x)
    {
        var flame = Pieces.Flames(width: 0.08f);
        (flame.PlaysAtOnce, flame.Size, flame.Area, flame.Rate) = (true, (0.22f, 0.4f), new(0.08f, 0.1f), 9);
        return new("Candle")
        {
            Position = new(x, CandleHeight, 0),
            Components =
            {
                flame,
                new PointLight { Color = s_candleLight, OuterRadius = 6.5f, Intensity = 0.75f },
                new LightShakeAnimation { lightShaking = BuildingTemplates.Flicker },
            },
        };
    }

    /// <summary>
    /// Makes a switch with two states driven by one bool. With "OpenCoffin", setting the bool goes
    /// from Shut to Open and plays the clip, and clearing it takes "!OpenCoffin" back to Shut. The
    /// fade of 0 means there is no blend either way.
    /// </summary>
    static AnimatorController Opens(string when, Clip clip) => new()
    {
        Bools = [when],
        States = { new AnimatorState("Shut").To("Open", when, fade: 0), new AnimatorState("Open", clip).To("Shut", $"!{when}", fade: 0) },
    };

    static SceneObject Standing(string name, float x, float height, PictureRenderer picture, params SceneObject[] parts) =>
        new(name) { Position = new(x, height, 0), Components = { picture }, Children = { parts } };

    /// <summary>
    /// Callers fetch the AudioManager from the result with Require, so it has to stay a component
    /// of this very object.
    /// </summary>
    internal static SceneObject Voice(string name, float x) => new(name)
    {
        Position = new(x, 2, 0), Components = { Pieces.Heard(new AudioManager()) },
    };
}
