/*
 * Builds a small level around one hero and gives tests the means to steer him by keys, place
 * opponents and advance time. The constructor wires the shared game objects, and afterwards the
 * world moves only when Run, Hold, GoToHour or RunUntil steps it. Dispose ends the world, so an
 * instance belongs in a using declaration.
 */
namespace Fenholt.Tests;

/// <summary>The hero as he comes into a level, steered by keys, on an empty strip.</summary>
sealed class HeroField : IDisposable
{
    readonly GameManager _game = new() { townHallDefLine = new DefenceLine() };
    readonly EntityBuilder _builder = new() { enemies = Templates.Enemies };
    readonly ObjectPool _pool;

    public HeroField()
    {
        // Created here because a field initializer cannot refer to another instance field such as
        // _builder.
        _pool = new ObjectPool { builder = _builder, minCountToPool = 15 };
        var upgrades = new UpgradesManager();
        var hero = Templates.Hero.Build();
        Hero = _game.player = hero.Require<Player>();
        // The same instances are bound as services and added to the scene as components, so
        // injected code and code that searches the scene meet the same state.
        World = TestLevel.With(
            bindings =>
            {
                bindings.Bind(Data);
                bindings.Bind(_game);
                bindings.Bind(_pool);
                bindings.Bind(Day);
                bindings.Bind(Bus);
                bindings.Bind(Init);
                bindings.Bind(upgrades);
                bindings.Bind(new PopupCreator());
                bindings.Bind<PlayerControls>().Eagerly();
            },
            new SceneObject("Game") { Components = { _game, _builder, _pool, Day, Init, upgrades, Bonfires } },
            new SceneObject("TownHallLine") { Position = new(0, -4, 0), Components = { _game.townHallDefLine } },
            Templates.MainCamera.Build(),
            hero);
        DamageModifierController.Initialize(Data);
    }

    public World World { get; }
    public Player Hero { get; }
    public UserDataAccessService Data { get; } = Battlefield.ShippedNumbers();
    public DayNightCycle Day { get; } = new();
    public GameEventBus Bus { get; } = new();
    public GlobalInitSystems Init { get; } = new();
    public ChestAndBonfireUpgrade Bonfires { get; } = new() { healthUpgradeValue = 10 };

    public T Part<T>() where T : class => Hero.Object.GetBelow<T>(includeInactive: true)!;

    /// <summary>
    /// Takes the enemy from the pool by id, switches it on and only then moves it to ground level
    /// at x.
    /// </summary>
    public Enemy Send(string id, float x)
    {
        var enemy = _pool.GetPooledObject(id)!;
        enemy.Object.SetActive(true);
        enemy.Position = new Vector3(x, -4, 0);
        return enemy;
    }

    /// <summary>An enemy that stands there and takes blows.</summary>
    public Target Put(float x, float health = 1000)
    {
        var target = new Target { health = health };
        World.Scenes.Active.Add(new SceneObject("Target")
        {
            Position = new(x, -4, 0),
            Layer = CollisionLayers.Enemy,
            Components = { target, new BoxCollider { Center = new(0, 1.5f, 0), Size = new(1, 3, 1) } },
        });
        return target;
    }

    public void Run(float seconds) => World.Run(seconds);

    public void GoToHour(int hour)
    {
        Day.dayTime = new DayTime(0, hour, 0, 0);
        Run(1);
    }

    /// <summary>
    /// The extra step after the release lets the game see the key go up before the caller
    /// continues.
    /// </summary>
    public void Hold(Key key, float seconds)
    {
        World.Input.Press(key);
        Run(seconds);
        World.Input.Release(key);
        World.Step(TestLevel.Frame);
    }

    /// <summary>
    /// Tests the condition before each step and once more at the end, so one that already holds
    /// costs no time and one that comes true in the last step still counts. The limit is in seconds
    /// of game time.
    /// </summary>
    public bool RunUntil(Func<bool> isSo, float limit)
    {
        for (var left = limit; left > 0 && !isSo(); left -= TestLevel.Frame) World.Step(TestLevel.Frame);
        return isSo();
    }

    public void Dispose() => World.Dispose();
}
