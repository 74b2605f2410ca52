/*
 * Builds the hero, the fire, the drummer and the manager that spawns pigs, in two steps. The
 * constructor makes what can exist without the town. SettleIn then needs a complete Town, links
 * the fire to a wall and extends Roots. The fire, its seats and the Pigs object are shared: the
 * spawning code gets references to the same objects that are placed in the scene.
 */
using static Fenholt.Scenes.TroopValues;

namespace Fenholt.Scenes;

/// <summary>The hero, the pigs and the fire at which they wait.</summary>
public sealed class Troop
{
    public Troop()
    {
        // The same StayPoint is placed beside the fire and given to everyDayWoodcutter below.
        var seat = new StayPoint();
        Fire = BonfireTemplate.Build();
        Fire.Transform.LocalPosition = new(FirePlace, Landscape.Ground, 0);
        Fire.Children.Add(new SceneObject("NewcomersSeat") { Position = new(NewcomersSeat, 0, 0), Components = { seat } });
        Arrivals();
        var hero = Templates.Hero.Build();
        Player = hero.Require<Player>();
        Units = new()
        {
            spawner =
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
                Components =
                {
                    new PostVolume { Profile = LookNearDeath, Weight = 0 },
                    new PostProcessingController(),
                    new NearDeath { character = Player, heartbeat = Sounds.Heartbeat },
                },
            },
            new SceneObject("Troop")
            {
                Components = { new PlayerInstaller(Player), new UnitsGlobalManagerInstaller(Units), Units, new TodaysWork() },
            },
        ];
    }

    public Player Player { get; }
    public UnitsGlobalManager Units { get; }
    public SceneObject Fire { get; }
    public SceneObject Pigs { get; } = new("Pigs");
    public IReadOnlyList<SceneObject> Roots { get; private set; }

    /// <summary>Adds everything that needs buildings of the town.</summary>
    public void SettleIn(Town town)
    {
        // The fire goes out when this wall falls.
        Fire.Require<BonfireActive>()._correspondingBarricade = town["barricade-left-1"];
        // Replaces the list, so Roots read before SettleIn lack the hire point and the bow stall,
        // and a second call would add both again.
        Roots = [.. Roots, HirePoint.Build(town["tent-right-1"]), BowStallTemplate.Build(town["bow_production-1"], BesideArchery)];
    }

    /// <summary>New pigs join the settlement while the fire burns.</summary>
    void Arrivals()
    {
        // The seats become children of the fire, so FurtherSeats are offsets from it and not
        // places in the level.
        var seats = Array.ConvertAll(FurtherSeats, static x => new SceneObject("Seat") { Position = new(x, 0, 0), Components = { new StayPoint() } });
        // One instance goes to three places: the fire's own components, the helper that knows the
        // seats, and the component added to the Bonfire's fire object. With separate instances
        // they would no longer work on the same count.
        var expected = new UnitCreatorController_OnBonfire { _addedUnitsOnTownHallUpgrade = 1 };
        Fire.Components.Add([
            expected,
            new UnitCreatorHelper
            {
                unitType = DataStrings.Units.woodcutter,
                _unitCreatorController = expected,
                _unitsDestination = Array.ConvertAll(seats, static seat => seat.Require<StayPoint>()),
            },
        ]);
        Fire.Children.Add(seats);
        Fire.Require<Bonfire>().fire.Add(new IncreaseUnitCreatorCount_OnEnable { _unitCreatorController = expected });
    }
}
