/*
 * Builds a small world around the real hero, enemy pool, day cycle and event bus, so that enemies
 * can be tested without a full level. The constructor binds the services, adds the scene objects
 * and moves the hero. A test then brings in enemies with Send and passive victims with Put, lets
 * time pass with Run or RunUntil, and disposes the field, which disposes its world. Objects stand
 * on the ground at a height of -4.
 */
namespace Fenholt.Tests;

/// <summary>The hero and real enemies on an empty strip, with the shipped balance, but without a village or a night.</summary>
sealed class Battlefield : IDisposable
{
    /// <summary>
    /// Source of the expected values that Numbers and Day return. It is separate from the instance
    /// in Data, to which the game objects of a field are bound.
    /// </summary>
    static readonly UserDataAccessService s_numbers = ShippedNumbers();

    readonly GameManager _game = new() { TownHallDefLine = new DefenceLine() };
    readonly EntityBuilder _builder = new() { enemies = Templates.Enemies };
    readonly DayNightCycle _day = new();

    /// <param name="heroX">The hero's position. By default the enemies cannot see him.</param>
    public Battlefield(float heroX = 400)
    {
        Pool = new ObjectPool { builder = _builder, minCountToPool = 15 };
        var upgrades = new UpgradesManager();
        var hero = Templates.Hero.Build();
        _game.Player = hero.Require<Player>();
        World = TestLevel.With(
            bindings =>
            {
                bindings.Bind(Data);
                bindings.Bind(_game);
                bindings.Bind(Pool);
                bindings.Bind(_day);
                bindings.Bind(Bus);
                bindings.Bind(Init);
                bindings.Bind(upgrades);
                bindings.Bind(new PopupCreator());
                bindings.Bind<PlayerControls>().Eagerly();
            },
            new SceneObject("Game") { Components = { _game, _builder, Pool, _day, Init, upgrades, Bonfires } },
            new SceneObject("TownHallLine") { Position = new(0, -4, 0), Components = { _game.TownHallDefLine } },
            Templates.MainCamera.Build(),
            hero);
        DamageModifierController.Initialize(Data);
        // Zero leaves the hero where his template puts him.
        if (heroX != 0) Hero.movement.Position = new(heroX, -4, 0);
    }

    public World World { get; }
    public ObjectPool Pool { get; }
    public UserDataAccessService Data { get; } = ShippedNumbers();
    public GameEventBus Bus { get; } = new();
    public GlobalInitSystems Init { get; } = new();
    public ChestAndBonfireUpgrade Bonfires { get; } = new() { HealthUpgradeValue = 10 };
    public Player Hero => _game.Player;

    public static UnitDataAccessor Numbers(string id) => s_numbers.configs.GetUnitConfig(id)!;
    public static DayDataConfigAccessor Day(string id) => s_numbers.dataAccessor.configs.days[id];

    public T Part<T>() where T : class => Hero.Object.GetBelow<T>(includeInactive: true)!;

    /// <summary>
    /// Takes the enemy from the pool, so one that died earlier can come back as the same instance.
    /// The id must be known to the pool, because GetPooledObject returns null for others and the
    /// next line would throw.
    /// </summary>
    public Enemy Send(string id, float x)
    {
        var enemy = Pool.GetPooledObject(id)!;
        enemy.Object.SetActive(true);
        enemy.Position = new Vector3(x, -4, 0);
        return enemy;
    }

    /// <summary>An enemy that only stands there and takes damage.</summary>
    public Target Put(float x) => Put(CollisionLayers.Enemy, x);

    /// <summary>A target that only stands there and takes damage.</summary>
    public Target Put(int layer, float x, float health = 1000, int priority = 0)
    {
        var target = new Target { Health = health, targetingPriority = priority };
        // The box is 3 high and centred 1.5 above the object, so its lower edge is exactly on the
        // ground.
        World.Scenes.Active.Add(new SceneObject("Target")
        {
            Position = new(x, -4, 0),
            Layer = layer,
            Components = { target, new BoxCollider { Center = new(0, 1.5f, 0), Size = new(1, 3, 1) } },
        });
        return target;
    }

    /// <summary>
    /// Sets the clock to the full hour and lets one second pass so that the game can react. Times
    /// measured after this call start one second later.
    /// </summary>
    public void GoToHour(int hour)
    {
        _day.dayTime = new DayTime(0, hour, 0, 0);
        Run(1);
    }

    public void Hold(Key key, float seconds)
    {
        World.Input.Press(key);
        Run(seconds);
        World.Input.Release(key);
        // One more frame runs with the key up before the test goes on.
        World.Step(TestLevel.Frame);
    }

    public void Run(float seconds) => World.Run(seconds);

    /// <summary>
    /// Tests the condition before each frame, so one that already holds costs no time. It is asked
    /// once more at the end, which lets a success in the last frame count. Because it can be asked
    /// twice in the same frame, it must not change anything.
    /// </summary>
    public bool RunUntil(Func<bool> isSo, float limit)
    {
        for (var left = limit; left > 0 && !isSo(); left -= TestLevel.Frame) World.Step(TestLevel.Frame);
        return isSo();
    }

    public void Dispose() => World.Dispose();

    public static UserDataAccessService ShippedNumbers()
    {
        var data = new UserDataAccessService();
        PageUser.MakeNewcomer(data);
        return data;
    }
}

sealed class Target : BaseEntity
{
    public List<float> Blows { get; } = [];

    /// <summary>
    /// The blow is noted before the base class handles it, so the fatal one is in the list too.
    /// </summary>
    public override bool ReceiveDamage(float damage, IDamageable.DamageType dmgtype)
    {
        Blows.Add(damage);
        return base.ReceiveDamage(damage, dmgtype);
    }

    public override void Die()
    {
        // Told first, while the object still exists.
        TellGone();
        Object.Destroy();
    }
}
