namespace Fenholt.Scenes;

/// <summary>
/// The positions of the town hall, the walls, the towers and the tents. Those of all other buildings are in <see cref="BuildingKinds"/>.
/// </summary>
static class TownValues
{
    public const float Hall = 0;

    /// <summary>On each side, the distance from the town hall decides the order of the walls.</summary>
    public const float InnerLeft = -25, OuterLeft = -29.2f;
    public const float InnerRight = 26, OuterRight = 30.2f;

    public const float TowerLeft = -20.5f, TowerRight = 21.5f;

    /// <summary>These building sites are hidden until the player chooses their upgrade.</summary>
    public const float OuterTowerLeft = -56.5f, OuterTowerRight = 55.5f;
    public const float TentLeft = -34.2f, TentRight = 40.5f;

    /// <summary>The distance from the town hall to the last defence line on each side.</summary>
    public const float HallSides = 7;

    public static readonly float[] LampPosts = [-17.9f, -7.4f, 7.2f, 19.7f];

    /// <summary>Starting with the nearest to the town hall. BannerEvery is the time in seconds between two of them.</summary>
    public static readonly float[] BannerPoles = [-10.6f, 14.2f, -23, 23.8f];
    public const float BannerEvery = 0.6f;

    /// <summary>These lamps and the fence appear when the forge has been built.</summary>
    public static readonly float[] OuterLampPosts = [-59, -54.4f, -48.8f, -42.3f, -27.1f, 28.1f, 38.1f, 43.3f, 53.4f, 58];
    public const float FenceLeft = -61, FenceRight = 60, FencePiece = 3.1f, FenceRises = 1.2f;

    /// <summary>Offsets from the middle of a line to the pigs that fight over the wall, and from them to the shield carrier in front of it.</summary>
    public static readonly Vector3 OnWall = new(2.6f, 0, 0), BeforeWall = new(1.8f, 0, 0);

    public const float PanelsShowWithin = 4.5f;

    /// <summary>Half the width.</summary>
    public const float RowOfButtons = 4;
}
