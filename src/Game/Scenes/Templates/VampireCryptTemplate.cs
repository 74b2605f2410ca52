/*
 * Builds the crypt below ground and, in a second step, what stands above it. Build wires coffins,
 * vampires, gate, cage, pentagram and lord to shared controllers, gets the states of a visit from
 * Flow and hangs it all under a chamber. Above takes that finished chamber, connects its exit to
 * the crypt's door and gives the guards made in Build their spawn points, so it has to run after
 * Build. Prisoner makes the woodcutter for the cage on his own. References that run in a circle
 * are closed after the objects exist.
 */
using static Fenholt.Scenes.DepthsValues;

namespace Fenholt.Scenes;

/// <summary>The vampires' crypt among the graves: three coffins, a gate, a cage, and a sign on the floor.</summary>
static class VampireCryptTemplate
{
    /// <summary>
    /// Seat is a height inside the cage and only lifts the speech bubble there. WayOut, Cage, Sign
    /// and Gate are x positions; WayOut and Gate are each used for several objects that have to
    /// stay in line.
    /// </summary>
    const float WayOut = 18, Cage = 11, Sign = 4.5f, Gate = -16.5f, Seat = 2.3f, CandleHeight = 5.2f;

    /// <summary>
    /// The first coffin, at -2, is special: it carries the separate lid, and the lord's place is
    /// measured from it. The second, at -6.5, is the middle one and marks where the dust rises.
    /// </summary>
    static readonly float[] s_coffins = [-2, -6.5f, -11], s_candles = [14.5f, 7.5f, -4.2f, -13.5f];

    static readonly Color s_candleLight = new(1.05f, 0.72f, 0.95f);

    /// <summary>The lid falls flat on the floor.</summary>
    static readonly AnimatorController s_coffin = Opens("OpenCoffin", new("Open", 0.7, loops: false)
    {
        { "lid", (0, 0, 0, 0, 1), (0.2, -3, 0, 0, 1), (0.3, 3, 0, 0, 1), (0.75, 0, 0, 190, 0.12), (0.85, 0, 0, 186, 0.16), (1, 0, 0, 192, 0.08) },
    });

    /// <summary>Three pushes from behind.</summary>
    static readonly AnimatorController s_gate = Opens("ForceDoor", new("Force", 1.1, loops: false)
    {
        { "bars", (0, 0, 0, 0, 1), (0.1, 2, 0, 0, 1.03), (0.2, 0, 0, 0, 1), (0.35, -3, 0, 0, 1.04), (0.45, 0, 0, 0, 1), (0.6, 3, 0, 0, 1.05), (0.7, 0, 0, 0, 1), (0.92, 0, 0, 200, 0.1), (1, 0, 0, 204, 0.06) },
    });

    /// <summary>
    /// Trigger "Open" leads from Hang through Unlock to Free, and "Drop" ends any of these three in
    /// the final state Drop. Hang and Free begin and end on equal keys, so they can repeat without
    /// a jump. Free holds the lock at the last key of Unlock, (90, 0, 160, 0), because otherwise
    /// the lock would come back once Unlock is over. Drop turns the cage to 222, lets it bounce
    /// back to 212 and settles at 222.
    /// </summary>
    static readonly AnimatorController s_cage = new()
    {
        Triggers = ["Open", "Drop"],
        States =
        {
            new AnimatorState("Hang", new Clip("Hang", 4) { { "cage", (0, -1.5, -4, 0), (0.5, 1.5, 4, 0), (1, -1.5, -4, 0) } }).To("Drop", "Drop", fade: 0).To("Unlock", "Open"),
            new AnimatorState("Unlock", new Clip("Unlock", 1.2, loops: false) { { "lock", (0, 0, 0, 0, 1), (0.2, 40, 0, 0, 1), (0.6, 90, 0, 160, 1), (1, 90, 0, 160, 0) } }).To("Drop", "Drop", fade: 0).Then("Free"),
            new AnimatorState("Free", new Clip("Free", 3) { { "cage", (0, -3, -7, 0), (0.5, 3, 7, 0), (1, -3, -7, 0) }, { "lock", (0, 90, 0, 160, 0), (1, 90, 0, 160, 0) } }).To("Drop", "Drop", fade: 0),
            new AnimatorState("Drop", new Clip("Drop", 0.45, loops: false) { { "cage", (0, 0, 0, 0), (0.15, 0, 0, -8), (0.78, 0, 0, 222), (0.88, 4, 0, 212), (1, 0, 0, 222) } }) { IsFinal = true },
        },
    };

    public static Chamber Build(Player hero, Hunt hunt, DemoEndSequenceEnabler end, CutsceneScreen screen)
    {
        var chamber = new Chamber("crypt", hero, VampireCrypt, CryptWidth, WayOut, CryptLight);
        var vampires = Array.ConvertAll(s_coffins, Sleeper);
        var coffins = Array.ConvertAll(s_coffins, Coffin);
        var candles = Array.ConvertAll(s_candles, Candle);
        // Only the first coffin gets this object; it is also handed to the environment controller
        // as _leftCoffingTop. The part name must match the "lid" track in s_coffin.
        var lid = new SceneObject("Lid") { Components = { new PartLink { Part = "lid", ShowsPart = true } } };
        coffins[0].Children.Add(lid);
        // One cloud serves the three coffins: it is placed at the middle one, and its width of 12
        // exceeds the 9 between the coffins at -11 and -2.
        var dust = Pieces.Burst("effects/particles/dust", count: 30, strength: 4);
        dust.Area = new(12, 3);
        var caged = new SceneObject("Caged zombie")
        {
            Position = new(Gate, 0, 0),
            Components = { new Rig { Figure = "figures/zombie", Layer = SortingLayer.Ground, Order = -11 }, new Animator { Controller = Stage.Still(ZombieClips.Shamble) } },
        };
        // This single animator is used by the environment controller and the zombie spawner, and
        // is placed on the grate below. All three have to hold the same instance, or the gate
        // would be forced without moving.
        var gate = new Animator { Controller = s_gate };
        var things = new DungeonEnvironmentController
        {
            _dungeonAnimator = gate, _coffins = Array.ConvertAll(coffins, static coffin => coffin.Require<Animator>()), _openCoffinVFX = dust,
            _lightsVFX = Array.ConvertAll(candles, static candle => candle.Require<ParticleSystem>()), _leftCoffingTop = lid, _cagedZombie = caged,
        };

        // Stands on the floor: with its centre at 3 and a height of 6 it covers 0 to 6.
        var zone = new MoveZone { col = new BoxCollider { IsTrigger = true, Center = new(0, 3, 0), Size = new(CryptWidth, 6, 1) } };
        // Made without its _triggerZone, which needs the spawner, and the spawner in turn needs
        // this context.
        var context = new VampireDungeonContext { _vampiresGO = vampires, _moveZone = zone };
        var spawner = new VampireSpawner { _dungeonContext = context };
        var voice = Voice("Voice", -6);
        // The zombies' cries and the trigger zone's default sound share this one AudioManager.
        var ears = voice.Require<AudioManager>();
        var zombies = new ZombieSpawner
        {
            _zombieCount = ZombiesBehindGate, zombieAudioManager = ears, zombieCryAudioPool = Sounds.ZombieGroan, dungeonAnimator = gate, zombie = Templates.RoomZombie,
            zombieMovePoint = Place("Gate", Gate).Transform,
        };
        // Kept apart from its object because the trigger zone has to refer to it before the light
        // is built.
        var glow = new LightController();
        context._triggerZone = new()
        {
            pentagramController = glow, pentagramFadeTime = 0.6f, _zombieSpawner = zombies, _vampireSpawner = spawner, _envController = things,
            _defaultAudioManager = ears, _vampireScreamPool = Sounds.VampireHiss,
        };
        var sign = Pieces.Range("Sign", new LightWeightSpotRange { layers = [CollisionLayers.Player] }, width: 4, height: 3);
        // The trigger zone joins the object that holds the spot range for the player, so the
        // hero's step on the sign is noticed where the zone sits.
        sign.Add(context._triggerZone);
        sign.Transform.LocalPosition = new(Sign, 0, 0);
        var light = new SceneObject("Glow") { Position = new(0, 0.4f, 0), Components = { new PointLight { Color = new(1.25f, 0.45f, 0.75f), OuterRadius = 7, Air = 0.2f }, glow } };
        sign.Children.Add(light);

        var prison = Prison(out var prisoner, out var calls);
        // Comes after the pentagram and the prison, because it takes the glow of the one and the
        // calls of the other.
        var rise = new VampiresRise(screen, context, calls, light, s_coffins);
        var lord = Lord(hunt, out var visit);
        var last = new LastQuestDialogueController { _conversationLines_Monk = EldersWarning, _redMoonLines = RedMoonRises, _demoEndEnabler = end };
        var lids = new AudioSource { Clip = Sounds.Collapse.RandomClip, Group = SoundGroups.Sounds };
        // Still without spawn points. Watch sets them when Above is called for this chamber.
        var guards = new WaveMaster();
        // Called last, since the states refer to nearly everything made above. It yields both the
        // manager and the states, and both are added to the object "Vampires".
        var mind = Flow(hunt, guards, context, spawner, things, zombies, prisoner, visit, last, lids, rise.Controller, out var states);

        // Child of the stairs, where it links to their "glow-day" part, and at the same time the
        // object that Daylight is given.
        var sky = new SceneObject("Sky") { Components = { new PartLink { Part = "glow-day", ShowsPart = true } } };
        chamber.Contents.Children.Add([
            new SceneObject("Calls") { Components = { calls } },
            new SceneObject("Stairs")
            {
                Position = new(WayOut, 0, 0), Components = { new Rig { Figure = "props/crypt-stairs", Layer = SortingLayer.Ground, Order = -12, HasRim = true } }, Children = { sky },
            },
            Chamber.Daylight(WayOut, sky), .. s_candles.Select(static x => new SceneObject("Sconce")
            {
                Position = new(x, CandleHeight, 0), Components = { new SpriteRenderer { Picture = "props/sconce", Layer = SortingLayer.Ground, Order = -14, HasRim = true } },
            }),
            new SceneObject("Pentagram") { Position = new(Sign, -0.25f, 0), Components = { new SpriteRenderer { Picture = "props/pentagram", Layer = SortingLayer.Default, Order = -80 } } },
        ]);
        // This is where the loose pieces enter the scene. The gate's animator goes next to the rig
        // whose "bars" it moves, and the lord's visit sits on "Vampires", not on the lord himself,
        // so whatever happens to his object leaves the component alone.
        chamber.Root.Children.Add([
            .. coffins, .. vampires, .. candles, caged, voice, sign, prison, lord, zombies.zombieMovePoint.Object, rise.Root,
            new SceneObject("Gate") { Position = new(Gate, 0, 0), Components = { new Rig { Figure = "props/grate", Layer = SortingLayer.Ground, Order = -10, HasRim = true }, gate } },
            new SceneObject("Dust") { Position = new(s_coffins[1], 2, 0), Components = { dust, lids } },
            new SceneObject("Zone") { Layer = CollisionLayers.Zone, Components = { zone.col, zone } },
            new SceneObject("Vampires") { Components = { new VisitQuestBinder { _quest = hunt.Find, _place = zone }, guards, context, spawner, things, zombies, visit, last, mind, states } },
        ]);
        return chamber;
    }

    /// <summary>What stands above it, and who could open it.</summary>
    public static IEnumerable<SceneObject> Above(Chamber chamber)
    {
        // The chamber has to come from Build. The result is a finished list and not a lazy
        // sequence, so the door is connected and the guards are set up at the call, even if nobody
        // walks through the list.
        var crypt = Templates.Crypt.Build();
        crypt.Transform.LocalPosition = new(VampireCrypt, Landscape.Ground, 0);
        crypt.Require<Crypt>().door = chamber.Exit;
        // The entrance starts switched off.
        chamber.Entrance.Active = false;
        // Disabled, so nothing collides with it. It only lends its width of 14 to the segment
        // provider, from which the registrar learns what ground the crypt takes up.
        var marker = new BoxCollider { Size = new(14, 1, 1), Enabled = false };
        var ground = new BoxColliderSegmentProvider { segmentMarker = marker };
        crypt.Components.Add([marker, ground, new ObstacleRegistrar { segmentProvider = ground }]);

        var engineer = Templates.Engineer.Build();
        var unit = engineer.Require<UnitObject>();
        // Set before he can be recruited, so that his joining is kept out of the recruit count.
        unit.blockRecruitCountChange = true;
        engineer.Transform.LocalPosition = new(VampireCrypt + 6, Landscape.Ground, 0);
        var near = new LightWeightSpotRange { layers = [CollisionLayers.Player] };
        // The same range object goes to the area around the offer and to the dialogue binder, so
        // the lines belong to the hero who enters this area. It lies at +4 and is 14 wide, which
        // takes in the engineer at +6.
        var words = Pieces.Range("Offer", near, width: 14, height: 4);
        words.Transform.LocalPosition = new(VampireCrypt + 4, Landscape.Ground, 0);
        var bubble = new SpeechBubble(words.Transform, height: 6.8f);
        words.Add(new DialogueBinder { _spotRange = near, _dialogueApearer = bubble.Appearer, _dialogueController = bubble.Player, _conversationLine = EngineersOffer });
        words.Children.Add(bubble.Box);
        // Ties the offer to the engineer, so the component that waits for him to join knows which
        // object holds the conversation.
        engineer.Add(new WaitsToJoin { unit = unit, unitType = DataStrings.Units.Engineer, offer = words });
        // The guards are looked up among inactive objects too, because the chamber may be switched
        // off while the surface is built.
        return [crypt, engineer, words, .. Watch(chamber.Root.GetBelow<WaveMaster>(includeInactive: true)!)];
    }

    /// <summary>Whoever comes near is met at the door, once a day.</summary>
    static SceneObject[] Watch(WaveMaster guards)
    {
        // The posts stand at -9 and 3 from the crypt, with the lower x on the left. The area that
        // calls the guards is at +18, to the right of both, so the hero has not reached the door
        // when they come.
        var (left, right) = (Post(-9), Post(3));
        (guards.leftSpawnPoint, guards.rightSpawnPoint) = (left.Transform, right.Transform);
        var path = Pieces.Range("Watch", new LightWeightSpotRange { layers = [CollisionLayers.Player] }, width: 4, height: 4);
        path.Add(new GreenFogZombiesTrigger { fogWave = AtCryptDoor, waveMaster = guards });
        path.Transform.LocalPosition = new(VampireCrypt + 18, Landscape.Ground, 0);
        return [left, right, path];

        static SceneObject Post(float x) => new("Post") { Position = new(VampireCrypt + x, Landscape.Ground, 0) };
    }

    /// <summary>He has been here for so long that he has made himself comfortable.</summary>
    public static SceneObject Prisoner()
    {
        var pig = WoodcutterTemplate.Build();
        var unit = pig.Require<WoodCutterObject>();
        // The locked state replaces free behaviour while he sits in the cage. Chain returns the
        // part through which his movement is reached, and that is switched off below so he does
        // not walk away.
        var locked = WoodcutterTemplate.Chain(pig, new WoodCutterLockedObject(), new WoodCutterLockedState { stateID = "locked" });
        (unit.InDungeon, locked.Movement.Enabled) = (true, false);
        return pig;
    }

    /// <summary>
    /// Makes the states and links them into a ring. Sleep goes to fight, or to scene and from there
    /// to fight; fight goes to lie; lie ends in quiet, sleep or fight; quiet returns to sleep. The
    /// states come back through the out parameter because the caller adds them to the scene as
    /// components as well.
    /// </summary>
    static StateManager Flow(
        Hunt hunt, WaveMaster guards, VampireDungeonContext context, VampireSpawner spawner, DungeonEnvironmentController things, ZombieSpawner zombies,
        VampireDungeon_LockedUnitController prisoner, DraculaAppearence visit, LastQuestDialogueController last, AudioSource lids, CutsceneController rise, out State[] states)
    {
        var sleep = new DungeonSleepState { stateID = "sleep", _dungeonContext = context, _vampireSpawner = spawner, _environmrntController = things, _zombieSpawner = zombies, _activateDugeonSounds = [lids] };
        var fight = new DungeonActiveState { stateID = "fight", _dungeonContext = context };
        var quiet = new DungeonInActiveState
        {
            stateID = "quiet", _dungeonSleepState = sleep, lockedUnitController = prisoner, _draculaAppearence = visit, _lastQuestController = last,
            _dungeonContext = context, _zombieSpawner = zombies, _entranceSpawner = guards, _daysToWait = QuietDays,
        };
        // Needs its three successors at creation, so it stands after quiet, sleep and fight.
        var lie = new DungeonVampireLayState
        {
            stateID = "lie", _dungeonInactiveState = quiet, _dungeonSleepState = sleep, _dungeonActiveState = fight, _dungeonContext = context, _vampireSpawner = spawner,
            _tryKillVampiresQuest = hunt.Strike, _timeToWakeUp = VampiresLieFor, _hateSpeechLines = HateSpeech, _characterDialogue = TheyGetUp,
        };
        var scene = new DungeonCutsceneState { stateID = "scene", _activeState = fight, _cutsceneController = rise, _vampireSpawner = spawner, _zombieSpawner = zombies };
        (sleep._triggeredState, sleep._cutsceneState, fight._vampireLayState) = (fight, scene, lie);
        states = [sleep, scene, fight, lie, quiet];
        return Pieces.Mind(states);
    }

    /// <summary>
    /// The controller and the calls are made together, but only the controller is placed on the
    /// prison. The caller has to place the calls, and also passes them on to the scene in which the
    /// vampires rise.
    /// </summary>
    static SceneObject Prison(out VampireDungeon_LockedUnitController controller, out VampireDungeon_LockedUnitSpeechController calls)
    {
        var near = new LightWeightSpotRange();
        var reach = Pieces.UseRange("Reach", near, width: 4, hintHeight: 6.6f);
        // Switched off from the start, so the cage offers no hint and cannot be used yet. The
        // controller knows the range inside it as playerSpot.
        reach.Active = false;
        // Linked to the "cage" part that s_cage swings and drops, so the prisoner on this seat
        // moves with the cage instead of hanging in the air beside it.
        var seat = new SceneObject("Seat") { Components = { new PartLink { Part = "cage" } } };
        var cage = new SceneObject("Cage") { Components = { new Rig { Figure = "props/cage", Layer = SortingLayer.Units, Order = 4, HasRim = true }, new Animator { Controller = s_cage } }, Children = { seat } };
        var (voice, splinters) = (Voice("Voice", 0), Pieces.Burst("effects/particles/chip", count: 26, strength: 8));
        controller = new()
        {
            woodCutterPool = Templates.Prisoner, cageAnim = cage.Require<Animator>(), seat = seat.Transform, freeingVFX = splinters, playerSpot = near, audioMag = voice.Require<AudioManager>(),
            breakSFX = Sounds.Collapse.RandomClip, pigSFX = Sounds.PigSqueal,
        };
        var prison = new SceneObject("Prison")
        {
            Position = new(Cage, 0, 0),
            Components = { controller },
            Children = { cage, voice, reach, new SceneObject("Splinters") { Position = new(0, 1.5f, 0), Components = { splinters } } },
        };
        // Needs the prison's transform, so it can only be made now. Its height is 2.3 + 5 = 7.3,
        // and its box has to be hung in the tree by hand.
        var bubble = new SpeechBubble(prison.Transform, height: Seat + 5);
        prison.Children.Add(bubble.Box);
        calls = new()
        {
            _dialogueAppearer = bubble.Appearer, _dialoguePlayer = bubble.Player, _lockedUnitController = controller, _helpSpeechLines = FromTheCage, _timeBetweenSpeech = CageCallsEvery,
        };
        return prison;
    }

    /// <summary>
    /// Returns the object to look at and, through visit, the component that controls it. His place
    /// is -2 - 2 = -4, between the first two coffins.
    /// </summary>
    static SceneObject Lord(Hunt hunt, out DraculaAppearence visit)
    {
        var flash = Pieces.Burst("effects/particles/smoke", count: 24, strength: 5);
        (flash.Area, flash.Size, flash.StartColor, flash.Pull) = (new(3, 3), (0.9f, 2), Color.Hex("#7a2a50"), new(0, 2));
        var figure = new SceneObject("Figure")
        {
            Scale = new(1.15f, 1.15f, 1),
            Components = { new Rig { Figure = "figures/vampire+figures/vampire-lord", Layer = SortingLayer.Units, Order = 2, HasRim = true }, new Animator { Controller = Stage.Still(VampireClips.Idle) } },
            Children = { new SceneObject("Light") { Position = new(0, 2, 0), Components = { new PointLight { Color = new(1.2f, 0.6f, 0.85f), OuterRadius = 7, Air = 0.2f } } } },
        };
        // Arrival and departure each draw their own clip from the same pool, once, while building.
        var (comes, laughs, goes) = (Call(Sounds.BatDive), Call(Sounds.VampireLaugh), Call(Sounds.BatDive));
        visit = new()
        {
            _vampireObject = figure, _appearParticles = flash, _draculaLines = LordsWords, _killVamipersQuest = hunt.Stake,
            _draculaAppearSound = comes, _draculaLaughSound = laughs, _draculaDisappearSound = goes,
        };
        return new("Lord")
        {
            Position = new(s_coffins[0] - 2, 0, 0),
            Children =
            {
                figure, new SceneObject("Flash") { Position = new(0, 2, 0), Components = { flash } },
                new SceneObject("Comes") { Components = { comes } }, new SceneObject("Laughs") { Components = { laughs } }, new SceneObject("Goes") { Components = { goes } },
            },
        };

        static AudioSource Call(AudioPool sound) => new() { Clip = sound.RandomClip, Everywhere = true, Group = SoundGroups.Sounds };
    }

    /// <summary>
    /// Used for each coffin in turn, so vampire and coffin share index and x. Inactive until
    /// something wakes it.
    /// </summary>
    static SceneObject Sleeper(float x)
    {
        var vampire = Templates.RoomVampire.Build();
        (vampire.Active, vampire.Transform.LocalPosition) = (false, new(x, 0, 0));
        return vampire;
    }

    static SceneObject Coffin(float x) => new("Coffin")
    {
        Position = new(x, 0, 0),
        Components = { new Rig { Figure = "props/coffin", Layer = SortingLayer.Ground, Order = -6, HasRim = true }, new Animator { Controller = s_coffin } },
    };

    /// <summary>Its flame and its light go out together.</summary>
    static SceneObject Candle(float x)
    {
        // PlaysAtOnce lets the candle burn from the beginning; the environment controller gets
        // this particle system in _lightsVFX.
        var flame = Pieces.Flames(width: 0.08f);
        (flame.PlaysAtOnce, flame.Size, flame.Area, flame.Rate) = (true, (0.22f, 0.4f), new(0.08f, 0.1f), 9);
        return new("Candle")
        {
            Position = new(x, CandleHeight, 0),
            Components = { flame, new PointLight { Color = s_candleLight, OuterRadius = 6.5f, Intensity = 0.75f }, new LightShakeAnimation { lightShaking = BuildingTemplates.Flicker } },
        };
    }

    /// <summary>
    /// Turns a clip into a two-way switch: the bool named by when opens, and its negation, for
    /// example "!ForceDoor", shuts again. Both changes happen without a blend, and a clip that does
    /// not loop keeps its last key while the bool stays set.
    /// </summary>
    static AnimatorController Opens(string when, Clip clip) => new()
    {
        Bools = [when],
        States = { new AnimatorState("Shut").To("Open", when, fade: 0), new AnimatorState("Open", clip).To("Shut", $"!{when}", fade: 0) },
    };

    static SceneObject Place(string name, float x) => new(name) { Position = new(x, 0, 0) };

    /// <summary>
    /// Holds the AudioManager on an object of its own, so that it sounds from x and a height of 2.
    /// Callers get it back with Require.
    /// </summary>
    static SceneObject Voice(string name, float x) => new(name)
    {
        Position = new(x, 2, 0), Components = { Pieces.Heard(new AudioManager()) },
    };
}
