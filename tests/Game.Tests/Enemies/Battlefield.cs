namespace Fenholt.Tests;

/// <summary>A strip with the town hall's line in the middle, the shipped numbers and real enemies, but no night.</summary>
sealed class Battlefield : IDisposable
{
    static readonly UserDataAccessService s_data = ShippedNumbers();

    readonly GameManager _game = new() { townHallDefLine = new DefenceLine(), player = new Player() };
    readonly EntityBuilder _builder = new() { enemies = Templates.Enemies };

    public Battlefield(float heroX = 400)
    {
        Pool = new ObjectPool { builder = _builder, minCountToPool = 15 };
        World = TestLevel.With(
            bindings =>
            {
                bindings.Bind(s_data);
                bindings.Bind(_game);
                bindings.Bind(Pool);
                bindings.Bind(new PopupCreator());
            },
            new SceneObject("Game") { Components = { _game, _builder, Pool } },
            new SceneObject("TownHallLine") { Position = new(0, -4, 0), Components = { _game.townHallDefLine } },
            new SceneObject("Hero")
            {
                Position = new(heroX, -4, 0),
                Layer = CollisionLayers.Player,
                Components = { _game.player, new BoxCollider { Center = new(0, 1.5f, 0), Size = new(1, 3, 1) } },
            });
        DamageModifierController.Initialize(s_data);
    }

    public World World { get; }
    public ObjectPool Pool { get; }
    public Player Hero => _game.player;

    public static UnitDataAccessor Numbers(string id) => s_data.configs.GetUnitConfig(id)!;
    public static DayDataConfigAccessor Day(string id) => s_data.dataAccessor.configs.days[id];

    public Enemy Send(string id, float x)
    {
        var enemy = Pool.GetPooledObject(id)!;
        enemy.Object.SetActive(true);
        enemy.Position = new Vector3(x, -4, 0);
        return enemy;
    }

    /// <summary>Somebody who stands there and takes blows.</summary>
    public Target Put(int layer, float x, float health = 1000, int priority = 0)
    {
        var target = new Target { health = health, _targetingPriority = priority };
        World.Scenes.Active.Add(new SceneObject("Target")
        {
            Position = new(x, -4, 0),
            Layer = layer,
            Components = { target, new BoxCollider { Center = new(0, 1.5f, 0), Size = new(1, 3, 1) } },
        });
        return target;
    }

    public void Run(float seconds) => World.Run(seconds);

    public bool RunUntil(Func<bool> isSo, float limit)
    {
        for (var left = limit; left > 0 && !isSo(); left -= TestLevel.Frame) World.Step(TestLevel.Frame);
        return isSo();
    }

    public void Dispose() => World.Dispose();

    public static UserDataAccessService ShippedNumbers()
    {
        var data = new ShippedData(Path.Combine(AppContext.BaseDirectory, "content", "data"));
        var document = data.FirstDocument("me");
        document["configs"] = data.Configs();
        return UserDocuments.Serve((UserFullData)DataObjectsConvertor.CreateObjectFromFirestoreData(
            document, typeof(UserFullData), UserDataAccessService.generateParceSettings(), "UserData")!);
    }
}

sealed class Target : BaseEntity
{
    public List<float> Blows { get; } = [];

    public override bool ReceiveDamage(float damage, IDamageable.DamageType dmgtype)
    {
        Blows.Add(damage);
        return base.ReceiveDamage(damage, dmgtype);
    }

    public override void Die()
    {
        onDieOrDestroy?.Invoke();
        Object.Destroy();
    }
}
