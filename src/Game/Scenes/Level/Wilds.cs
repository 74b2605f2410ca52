/*
 * Puts together the scene objects beyond the walls from the positions and numbers in WildsValues.
 * The constructor first wires the grave spawner to its area, positions and instantiator, then
 * fills Roots, for which it needs the waves and the player from the level's rules. Grounds is
 * derived from the same positions, so an oak or a field that is moved takes its strip without
 * bushes along.
 */
using static Fenholt.Scenes.WildsValues;

namespace Fenholt.Scenes;

/// <summary>Everything dangerous or strange beyond the walls.</summary>
public sealed class Wilds
{
    public Wilds(LevelRules rules)
    {
        // The marker is -130 + 330 = 200 wide, and the root below is centred at -230, so together
        // they cover -330 to -130. It is disabled because it only marks the segment for the
        // provider.
        var marker = new BoxCollider { Size = new(GraveyardRight - GraveyardLeft, 1, 1), Enabled = false };
        var area = new BoxColliderSegmentProvider { segmentMarker = marker };
        var places = new InAreaPositionsProvider { spawnArea = area };
        var instantiator = new ObjectsInstantiator();
        // The spawner holds the same instances that become components of the graveyard below. With
        // separate copies there, it would work with objects outside the scene.
        Graves = new GravesSpawner { objectsInstantiator = instantiator, positionsProvider = places, gravesSpawnPressetsContainer = Graveyard };
        Roots =
        [
            new("Graveyard")
            {
                Position = new((GraveyardLeft + GraveyardRight) / 2, Landscape.Ground, 0),
                Components =
                {
                    new ObstaclesContainerInstaller(), new GravesSpawnerInstaller(Graves), marker, area, places, instantiator, Graves,
                    new AddittionalSpawnerFromGraves
                    {
                        graveSpawner = Graves, waveList = rules.WaveList, zombieCount = ZombiesFromGrave,
                        juggernautCount = JuggernautsFromGrave,
                    },
                },
            },
            new("OldGrave")
            {
                Position = new(OldGravePlace, Landscape.Ground, 0), Components = { new OldGrave { grave = Templates.OldGrave, fromDay = OldGraveFrom } },
            },
            new("NearMonsters")
            {
                Components =
                {
                    new NearMonstersController
                    {
                        // LeftPack and RightPack create a new configuration at each read, so the
                        // controller shares its two with nobody.
                        _distanceFromLastBase = HuntedBeyond, _coolDownTime = HuntEvery, _leftWave = LeftPack, _rightWave = RightPack,
                        _gameWaveMaster = rules.Waves,
                    },
                },
            },
            Put(GreenFogTemplate.Build(rules.Waves, rules.GameManager.Player.Transform), GreenFog),
            .. Cocoons.Select(static x => Put(Templates.Cocoon, x)),
            Put(Templates.Stump, Stump),
            .. Oaks.Select(static x => Put(Templates.WildOak, x)),
            .. FlowerFields.Select(static x => Put(Templates.FlowerField, x)),
        ];
    }

    public GravesSpawner Graves { get; }
    public IReadOnlyList<SceneObject> Roots { get; }

    /// <summary>Areas without bushes.</summary>
    public static (float From, float To)[] Grounds =>
    [
        (Stump - 4, Stump + 4),
        (OldGravePlace - 3, OldGravePlace + 3),
        .. Oaks.Select(static x => (x - 3, x + 3)),
        .. FlowerFields.Select(static x => (x - FieldWidth / 2, x + FieldWidth / 2)),
    ];

    static SceneObject Put(Template template, float x) => Put(template.Build(), x);

    static SceneObject Put(SceneObject thing, float x)
    {
        // Replaces any position that the object had, so an offset set by its template would be
        // lost.
        thing.Transform.LocalPosition = new(x, Landscape.Ground, 0);
        return thing;
    }
}
