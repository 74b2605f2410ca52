using Fenholt.Graves;
using Fenholt.Level;
using Fenholt.Spawn;
using static Fenholt.Scenes.WildsValues;

namespace Fenholt.Scenes;

/// <summary>What lies in wait beyond the walls.</summary>
public sealed class Wilds
{
    public Wilds(LevelRules rules)
    {
        var marker = new BoxCollider { Size = new(GraveyardRight - GraveyardLeft, 1, 1), Enabled = false };
        var area = new BoxColliderSegmentProvider { segmentMarker = marker };
        var places = new InAreaPositionsProvider { spawnArea = area };
        var instantiator = new ObjectsInstantiator();
        Graves = new GravesSpawner { objectsInstantiator = instantiator, positionsProvider = places, gravesSpawnPressetsContainer = Graveyard };
        Roots =
        [
            new("Graveyard")
            {
                Position = new((GraveyardLeft + GraveyardRight) / 2, Landscape.Ground, 0),
                Components =
                {
                    new ObstaclesContainerInstaller(), new GravesSpawnerInstaller { gravesSpawner = Graves }, marker, area, places, instantiator, Graves,
                    new AddittionalSpawnerFromGraves { graveSpawner = Graves, waveList = rules.WaveList, zombieCount = ZombiesFromGrave, juggernautCount = JuggernautsFromGrave },
                },
            },
            .. Cocoons.Select(Cocoon),
        ];
    }

    public GravesSpawner Graves { get; }
    public IReadOnlyList<SceneObject> Roots { get; }

    static SceneObject Cocoon(float x)
    {
        var cocoon = Templates.Cocoon.Build();
        cocoon.Transform.LocalPosition = new(x, Landscape.Ground, 0);
        return cocoon;
    }
}
