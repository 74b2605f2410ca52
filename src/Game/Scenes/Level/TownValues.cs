namespace Fenholt.Scenes;

/// <summary>Where the settlement has its hall, walls, towers and tents. All other buildings say so themselves, in <see cref="BuildingKinds"/>.</summary>
static class TownValues
{
    public const float Hall = 0;

    /// <summary>No wall of a side may be as far from the town hall as another.</summary>
    public const float InnerLeft = -25, OuterLeft = -29.2f;
    public const float InnerRight = 26, OuterRight = 30.2f;

    public const float TowerLeft = -20.5f, TowerRight = 21.5f;

    /// <summary>Nobody can build there until a gift shows the places.</summary>
    public const float OuterTowerLeft = -56.5f, OuterTowerRight = 55.5f;
    public const float TentLeft = -34.2f, TentRight = 40.5f;

    /// <summary>Beside the town hall, where the last ones stand.</summary>
    public const float HallSides = 7;

    public static readonly float[] LampPosts = [-17.9f, -7.4f, 7.2f, 19.7f];

    /// <summary>They go up from the town hall outward, with so many seconds between two.</summary>
    public static readonly float[] BannerPoles = [-10.6f, 14.2f, -23, 23.8f];
    public const float BannerEvery = 0.6f;

    /// <summary>They come, with a fence behind them, when the forge has widened the town.</summary>
    public static readonly float[] OuterLampPosts = [-59, -54.4f, -48.8f, -42.3f, -27.1f, 28.1f, 38.1f, 43.3f, 53.4f, 58];
    public const float FenceLeft = -61, FenceRight = 60, FencePiece = 3.1f, FenceRises = 1.2f;

    /// <summary>From the group of a line outward to those who strike over the wall, and from them to the shield before it.</summary>
    public static readonly Vector3 OnWall = new(2.6f, 0, 0), BeforeWall = new(1.8f, 0, 0);

    public const float PanelsShowWithin = 4.5f;

    /// <summary>To either side of a building's middle.</summary>
    public const float RowOfButtons = 2.6f;
}
