/*
 * Builds two banks of drifting mist, one for each side, and hands both views to an
 * OverallFogController together with the distance beyond the walls. Side makes a bank from a row
 * of tiles and a light, and Tile gives each tile one particle system behind the strip's objects
 * and one before them. The right bank is the left one mirrored, so positions are written for the
 * left only.
 */
namespace Fenholt.Scenes;

/// <summary>The fog beyond both ends of the settlement, and the moonlight on enemies that come out of it.</summary>
public sealed class NightFog
{
    const float TileLength = 22;
    const int Tiles = 3;
    const float MoonlightReach = 12;

    public NightFog(float beyondWalls)
    {
        var (left, right) = (Side(FogSide.Left), Side(FogSide.Right));
        Root = new("NightFog")
        {
            Components = { new OverallFogController { fogs = [left, right], offset = beyondWalls } },
            Children = { left.Object, right.Object },
        };
        // This search has to follow the creation of Root, because the lights are children of the
        // two sides. They start with intensity 0, so they stay dark until a user of this array
        // raises it.
        Moonlight = [.. Root.GetAllBelow<PointLight>()];
    }

    public SceneObject Root { get; }
    public PointLight[] Moonlight { get; }

    static OverallFogView Side(FogSide side)
    {
        var fog = new CycledFog { fogSide = side };
        // The same tiles go into the list that CycledFog works on and, further down, into the
        // children. They stand at 0, -22 and -44.
        for (var i = 0; i < Tiles; i++) fog.fogs.Add(Tile(i).Transform);
        var view = new OverallFogView { CycledFog = fog };
        return new SceneObject($"{side}Fog")
        {
            Components = { view, fog },
            Children =
            {
                fog.fogs.Select(static tile => tile.Object).ToArray(),
                new SceneObject("Moonlight")
                {
                    Position = new(-2, -1.5f, 0),
                    Components = { new PointLight { OuterRadius = MoonlightReach, Air = 0, Intensity = 0, Order = -1 } },
                },
            },
            // The tiles extend to the left, so the fog on the right is mirrored.
            Scale = new(side == FogSide.Left ? 1 : -1, 1, 1),
        }.Require<OverallFogView>();
    }

    static SceneObject Tile(int index) => new("Tile")
    {
        Position = new(-TileLength * index, 0, 0),
        Children =
        {
            new SceneObject("Behind")
            {
                // Half a tile to the left, so that the puffs are centred on the stretch between
                // this tile and the next.
                Position = new(-TileLength / 2, Landscape.Ground + 1.2f, 0),
                Components = { Puffs(SortingLayer.Default, 20, 2.2f, 0.34f) },
            },
            new SceneObject("Before")
            {
                Position = new(-TileLength / 2, Landscape.Ground - 0.3f, 0),
                Components = { Puffs(SortingLayer.Near, -10, 0.8f, 0.28f) },
            },
        },
    };

    static ParticleSystem Puffs(SortingLayer layer, int order, float height, float density)
    {
        // Puffs fade in over the first 30 % of their life and out over the last 30 %, so none pops
        // up or vanishes at full density.
        var full = Color.White.WithAlpha(density);
        return new()
        {
            Picture = "effects/mist", Layer = layer, Order = order, PlaysAtOnce = false, StaysOnObject = true,
            Rate = 1.3f, Area = new(TileLength, height), Life = (7, 12), Size = (7, 12), Speed = (0.1f, 0.5f), Direction = (-5, 5), Lit = 0.85f,
            Colors = new() { (0, full.WithAlpha(0)), (0.3, full), (0.7, full), (1, full.WithAlpha(0)) },
        };
    }
}
