using Fenholt.Buildings;
using Fenholt.Data;
using Fenholt.Units;
using static Fenholt.Scenes.TroopValues;

namespace Fenholt.Scenes;

/// <summary>The hero and the pigs who stand by him, as the user's document knows them.</summary>
public sealed class Troop
{
    /// <param name="seatByFire">Where the newcomer of a day sits down; none: he stands where he came from.</param>
    public Troop(StayPoint? seatByFire = null)
    {
        var hero = Templates.Hero.Build();
        var pigs = new SceneObject("Pigs");
        Player = hero.Require<Player>();
        Units = new()
        {
            _unitsSpawner = { unitsToSpawn = [new(DataStrings.Units.woodcutter, Templates.Woodcutter), new(DataStrings.Units.Archer, Templates.Archer)], pigsHierarchyParent = pigs.Transform },
            everyDayWoodcutter = { woodcutterSpawnPos = (seatByFire?.Position.X ?? 0) - WayOfNewcomers, bonfireStayPoint = seatByFire },
        };
        Roots =
        [
            hero, pigs,
            new SceneObject("Troop")
            {
                Components = { new PlayerInstaller { player = Player }, new UnitsGlobalManagerInstaller { unitsGlobalManager = Units }, Units },
            },
        ];
    }

    public Player Player { get; }
    public UnitsGlobalManager Units { get; }
    public IReadOnlyList<SceneObject> Roots { get; }
}
