using static Fenholt.Scenes.TroopValues;

namespace Fenholt.Scenes;

/// <summary>The hero and the pigs who stand by him, as the user's document knows them, and the fire at which they wait.</summary>
public sealed class Troop
{
    public Troop()
    {
        var seat = new StayPoint();
        Fire = BonfireTemplate.Build();
        Fire.Transform.LocalPosition = new(FirePlace, Landscape.Ground, 0);
        Fire.Children.Add(new SceneObject("NewcomersSeat") { Position = new(NewcomersSeat, 0, 0), Components = { seat } });
        var hero = Templates.Hero.Build();
        Player = hero.Require<Player>();
        Units = new()
        {
            _unitsSpawner =
            {
                unitsToSpawn = [.. Trades.All.Select(static trade => new UnitToSpawn(trade.Id, trade.Pig))],
                pigsHierarchyParent = Pigs.Transform,
            },
            everyDayWoodcutter = { woodcutterSpawnPos = FirePlace - WayOfNewcomers, bonfireStayPoint = seat },
        };
        var drummer = Templates.Drummer.Build();
        drummer.Transform.LocalPosition = new(DrummersPlace, Landscape.Ground, 0);
        Roots =
        [
            hero, Pigs, Fire, drummer,
            new SceneObject("NearDeath")
            {
                Components = { new PostVolume { Profile = LookNearDeath, Weight = 0 }, new PostProcessingController(), new NearDeath { somebody = Player, heartbeat = Sounds.Heartbeat } },
            },
            new SceneObject("Troop")
            {
                Components = { new PlayerInstaller { player = Player }, new UnitsGlobalManagerInstaller { unitsGlobalManager = Units }, Units },
            },
        ];
    }

    public Player Player { get; }
    public UnitsGlobalManager Units { get; }
    public SceneObject Fire { get; }
    public SceneObject Pigs { get; } = new("Pigs");
    public IReadOnlyList<SceneObject> Roots { get; }
}
