namespace Fenholt.Scenes;

/// <summary>Where the heaps lie. Each part of one is worth two coins.</summary>
static class HarvestValues
{
    public static readonly float[] Trash = [-90, 116.5f];
    public static readonly float[] Sacks = [68.5f, -68];


    /// <summary>Workers get as much out of it as they have time for.</summary>
    public const float Grove = -79;

    /// <summary>Three pigs go in, and one monk comes out.</summary>
    public const float TemplePlace = 93;

    public const float HalfWidth = 4;
}
