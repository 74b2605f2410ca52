/*
 * Builds a small level around one settlement from real data, real buildings and a pool of enemies,
 * and offers short calls to change and run it. The constructor first settles the saved data, lets
 * the caller change it through prepare, and only then creates the world that reads it. Afterwards
 * the tests move the hero, press keys and step time through the same object. Given a yesterday, it
 * continues with that field's data, so progress carries over from one day to the next.
 */
namespace Fenholt.Tests;

/// <summary>The settlement of a new player as a level has it, with the shipped numbers, real enemies and a day that stands in the morning.</summary>
sealed class TownField : IDisposable
{
    /// <summary>
    /// The hero waits this far to the right, away from the buildings, until StandBy moves him.
    /// </summary>
    const float FarAway = 200;

    readonly Troop _troop = new();
    readonly GameManager _game = new();
    readonly EntityBuilder _builder = new() { enemies = Templates.Enemies };
    readonly ObjectPool _pool;

    /// <param name="prepare">Changes what was saved, by the building's id.</param>
    /// <param name="yesterday">The day before, which is over; none: a new player's.</param>
    public TownField(Action<TownField>? prepare = null, TownField? yesterday = null)
    {
        // The data object of yesterday is shared and not copied, so changes made here also show
        // there.
        Data = yesterday?.Data ?? Battlefield.ShippedNumbers();
        _pool = new ObjectPool { builder = _builder, minCountToPool = 15 };
        (_game.player, _game.townHallDefLine) = (_troop.Player, Town.HallLine);
        (_game.leftTownHallDefLine, _game.rightTownHallDefLine) = (Town.LeftHallLine, Town.RightHallLine);
        // A new player needs the default progress first. With a yesterday this is left out, so
        // that the progress in its data is kept.
        if (yesterday is null) Map.SetDefaultProgress(Data.configs.getMapConfigData("map-1")!, Data);
        Data.tryGetSetData("map-1", "set-1")!.progress.curren_set_try!.skip_day = false;
        // Town, Map and Day can be used here, but World is still null. Buildings saved now are in
        // the data before the world is created.
        prepare?.Invoke(this);
        var init = new GlobalInitSystems();
        World = TestLevel.With(
            bindings =>
            {
                bindings.Bind(Data);
                bindings.Bind(_game);
                bindings.Bind(_pool);
                bindings.Bind(Day);
                bindings.Bind(Bus);
                bindings.Bind(init);
                bindings.Bind(Town.Upgrades);
                bindings.Bind(new PopupCreator());
                bindings.Bind<PlayerControls>().Eagerly();
            },
            [
                new SceneObject("Game") { Components = { _game, _builder, _pool, Day, init } },
                Templates.MainCamera.Build(), .. _troop.Roots, .. Town.Roots,
            ]);
        DamageModifierController.Initialize(Data);
        // Registering leads losses to OnEvent, which collects them in Losses.
        Bus.Register(this);
        Hero.movement.Position = new(FarAway, -4, 0);
    }

    public World World { get; }
    public Town Town { get; } = new();
    public UserDataAccessService Data { get; }
    public DayNightCycle Day { get; } = new();
    public GameEventBus Bus { get; } = new();
    public GameManager Game => _game;
    public Player Hero => _troop.Player;
    public GameMapDataAccessor Map => Data.GetMapData("map-1")!;
    public List<LooseType> Losses { get; } = [];

    public void OnEvent(LooseLevelRulePassedEvent loss) => Losses.Add(loss.looseType);

    /// <summary>
    /// Setting writes the amount straight into the resource, without a purchase or a reward.
    /// </summary>
    public int Coins
    {
        get => Data.resources.tryGetResourceCount(DataStrings.Resources.coins);
        set => Data.resources.getResource(DataStrings.Resources.coins)!.value = value;
    }

    /// <summary>The saved building, made when it is missing.</summary>
    public UserStructureDataAccessor Save(string id, int level, int hp, string status, int seconds = 0)
    {
        var identity = Town[id].Require<BuildingInitializer>();
        var record = Map.structures.findStructureByID(id)
            ?? Map.structures.initNewSructureData(null, id, identity.structureConfigID, 0, identity.structureInitType);
        (record.level, record.hp, record.status, record.build_time_remains) = (level, hp, status, seconds);
        return record;
    }

    /// <summary>
    /// Takes an enemy from the pool, switches it on and then places it. A health of 0 means that
    /// its own health is kept.
    /// </summary>
    public Enemy Send(string id, float x, float health = 0)
    {
        var enemy = _pool.GetPooledObject(id)!;
        enemy.Object.SetActive(true);
        enemy.Position = new Vector3(x, -4, 0);
        if (health > 0) enemy.health = health;
        return enemy;
    }

    public int Tools(InstrumentForUnit tool) => Map.intstruments_for_units.GetResourceAmount(tool);

    /// <summary>A new unit; the woodcutters whom every settlement starts with are there already.</summary>
    public UnitObject Recruit(float x, string type = DataStrings.Units.woodcutter)
    {
        var unit = _troop.Units._unitsSpawner.CreateAndSpawnUnit(type, x)!;
        unit.movement.Position = new(x, -4, 0);
        return unit;
    }

    public void StandBy(Building building) => Hero.movement.Position = building.Position;

    /// <summary>
    /// The key is held for one frame and released for another. Without the step in between, the
    /// game would never see it down, and without the last one a second press could not be told from
    /// the first.
    /// </summary>
    public void Press(Key key)
    {
        World.Input.Press(key);
        World.Step(TestLevel.Frame);
        World.Input.Release(key);
        World.Step(TestLevel.Frame);
    }

    public void Run(float seconds) => World.Run(seconds);

    /// <summary>
    /// Tests the condition before each frame and once more at the end, so a limit of 0 just asks
    /// whether it already holds. The result tells whether it was met, not how long it took.
    /// </summary>
    public bool RunUntil(Func<bool> isSo, float limit)
    {
        for (var left = limit; left > 0 && !isSo(); left -= TestLevel.Frame) World.Step(TestLevel.Frame);
        return isSo();
    }

    /// <summary>
    /// Ends the world but leaves Data in place, so a finished field can still serve as yesterday.
    /// </summary>
    public void Dispose() => World.Dispose();
}
