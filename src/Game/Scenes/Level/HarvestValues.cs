namespace Fenholt.Scenes;

/// <summary>Where the heaps lie. Each part of one is worth two coins.</summary>
static class HarvestValues
{
    public static readonly float[] Trash = [-75, 89.5f];
    public static readonly float[] Sacks = [56, -84];


    /// <summary>Workers get as much out of it as they have time for.</summary>
    public const float Grove = -60;

    /// <summary>Three pigs go in, and one monk comes out.</summary>
    public const float TemplePlace = 82;

    public const float HalfWidth = 4;
}
