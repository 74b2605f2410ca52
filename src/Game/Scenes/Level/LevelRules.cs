/*
 * Creates the objects that run the days, nights, waves and blood moon of a level, and links them
 * by reference. The constructor makes the GameManager, then Rules, Night, Phases and MapEnds each
 * build one root. The other objects come from property initialisers, which run before the
 * constructor's body, so these methods can already use them. RedNight is the exception: it is null
 * until Phases has run. The windows are made later from these same objects, so ShowIn has to be
 * called afterwards to give Outcome and RestoreOffer theirs.
 */
using static Fenholt.Scenes.LevelRulesValues;

namespace Fenholt.Scenes;

/// <summary>The clock of a level, its nights, and the rules for winning and losing a day.</summary>
public sealed class LevelRules
{
    /// <param name="leftHallLine">The line that pigs defend on the left while there is no wall. The same applies to the right one.</param>
    public LevelRules(Player player, DefenceLine hallLine, DefenceLine? leftHallLine = null, DefenceLine? rightHallLine = null)
    {
        GameManager = new() { Player = player, TownHallDefLine = hallLine, leftTownHallDefLine = leftHallLine, rightTownHallDefLine = rightHallLine };
        // Rules lists GameManager among its components, so it has to be set before this line.
        Roots = [Rules(), Night(), Phases(), MapEnds()];
    }

    public GameManager GameManager { get; }

    /// <summary>The scene adds the sun, the moon and the light.</summary>
    public DayNightCycle Day { get; } = new() { timeOfDawn = Dawn, timeOfSunset = Sunset, tranzitionHours = Twilight };

    /// <summary>
    /// This one object is shared by the wave list, the big-wave controller, the blood moon, the
    /// spawn points and the interface. Replacing it in one place would split them.
    /// </summary>
    public WaveMaster Waves { get; } = new() { showAlerts = true };
    public WaveList WaveList { get; } = new();
    public BigWaveAlertController BigWaves { get; } = new();
    public BloodMoonController BloodMoon { get; } = new() { bloodMoonSprite = "backdrop/blood-moon", bloodMoonNight = BloodMoonNight };

    /// <summary>The scene adds the end of the story.</summary>
    public BloodMoonState RedNight { get; private set; } = null!;
    public PostVolume UsualLook { get; } = new();

    /// <summary>Replaces the usual look during the blood moon.</summary>
    public PostVolume RedLook { get; } = new() { Profile = BloodMoonLook, Weight = 0 };
    public LevelProgressStateHandler Outcome { get; } = new() { enableRewardPenaltyAfterFirstLevelPass = RepeatedDaysPayLess };
    public ReturnToMetaModule ReturnToMeta { get; } = new();
    public SkipNightModule SkipNight { get; } = new() { tick = HurriedDay };
    public RevardedVideoBarricadeRestoreMechanic RestoreOffer { get; } = new();
    public IReadOnlyList<SceneObject> Roots { get; }

    /// <summary>Sets the windows for the end of the day and for the question about a fallen wall.</summary>
    public void ShowIn(GameUIController windows, TwoOptionsModal question) => (Outcome.gameUIController, RestoreOffer.modal) = (windows, question);

    SceneObject Rules()
    {
        var level = new LevelStateModule();
        // LevelPage writes its chosen day to the saved set "map-1", "set-1". These numbers have to
        // agree with it, or a test page sets the day of another set.
        level.Init(mapNum: 1, setNum: 1);
        var (init, memory) = (new GlobalInitSystems { level = level }, new DayMemory());
        // An installer with an argument gets the same object that is listed as a component below
        // it, so what others resolve is also what runs in the scene.
        return new("Rules")
        {
            Components =
            {
                new GlobalInitSysInstaller(init), new GameEventBusInstaller(),
                new GameManagerInstaller(GameManager), new DayCycleInstaller(Day), new DayMemoryInstaller(memory),
                level, init, memory, GameManager, Day, Outcome, ReturnToMeta, SkipNight, RestoreOffer,
            },
        };
    }

    SceneObject Night()
    {
        var builder = new EntityBuilder { enemies = Templates.Enemies };
        var pool = new ObjectPool { builder = builder, minCountToPool = EnemiesReady };
        // The points start at x = -90 and x = 90. The waves keep only their transforms, so the
        // objects also have to be children of Night to be in the scene.
        var (left, right) = (SpawnPoint(-EnemiesWithoutWalls), SpawnPoint(EnemiesWithoutWalls));
        (WaveList.objectPool, WaveList.waveManager) = (pool, Waves);
        (Waves.leftSpawnPoint, Waves.rightSpawnPoint) = (left.Transform, right.Transform);
        (BigWaves.gameWaveMaster, BigWaves.waveList, BigWaves.bloodMoon) = (Waves, WaveList, BloodMoon);
        return new("Night")
        {
            Components =
            {
                new GlobalPoolInstaller(pool), builder, pool, Waves, WaveList, BigWaves, new EnemiesWavesEvents { waveList = WaveList },
                new SpawnPointsPositionController { gameWaveMaster = Waves, distanceFromPlayer = EnemiesBeyondHero },
            },
            Children = { left, right },
        };
    }

    SceneObject Phases()
    {
        (BloodMoon.gameWaveMaster, BloodMoon.bloodMoonWaves) = (Waves, BloodMoonWaves);
        // The states refer to each other in a circle. Battle needs the blood moon and peace needs
        // both, so they are created in this order, and the way back to peace is set once all three
        // exist. The local variable and RedNight are the same object, so what the scene adds later
        // reaches the state in use.
        var bloodMoon = RedNight = new BloodMoonState
        {
            stateID = "blood-moon", bloodMoonController = BloodMoon,
            normalLook = UsualLook, bloodMoonLook = RedLook, transitionTime = BloodMoonRise, timeToStopTime = BloodMoonStopsClock,
        };
        var battle = new NightState { stateID = "battle", bloodMoonState = bloodMoon, bloodMoonController = BloodMoon };
        var peace = new DayTimeState
        {
            stateID = "idle", battleState = battle, bloodMoonState = bloodMoon, bloodMoonController = BloodMoon, bigWaveAlert = BigWaves,
        };
        (battle.peacefulState, bloodMoon.peacefulState) = (peace, peace);

        // A new state has to be passed in here, because the component list below names no state by
        // itself and takes them from the mind.
        var mind = Pieces.Mind(peace, battle, bloodMoon);
        return new("Phases")
        {
            Components =
            {
                mind,
                mind.allPossibleStates,
                BloodMoon,
                UsualLook,
                RedLook,
                new SimpleSceneAmbienceController { phases = mind, outcome = Outcome },
            },
        };
    }

    static SceneObject MapEnds()
    {
        // The ends start at x = -1000 and x = 1000. Require looks for the collider that MapEnd
        // adds, so MapEnd must keep one.
        var (left, right) = (MapEnd(-Beyond), MapEnd(Beyond));
        return new("MapEnds")
        {
            Components =
            {
                new MapEndObstacle { leftObstacle = left.Require<Collider>(), rightObstacle = right.Require<Collider>(), positionRange = MapEndBeyondWalls },
            },
            Children = { left, right },
        };
    }

    static SceneObject SpawnPoint(float x) => new("SpawnPoint") { Position = new(x, Landscape.Ground, 0) };

    static SceneObject MapEnd(float x) => new("MapEnd")
    {
        Position = new(x, Landscape.Ground, 0),
        Layer = CollisionLayers.Wall,
        Components = { new BoxCollider { Size = new(2, 40, 1) } },
    };
}
