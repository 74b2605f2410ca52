namespace Fenholt.Scenes;

/// <summary>Where the heaps lie. Each part of one is worth two coins.</summary>
static class HarvestValues
{
    public static readonly float[] Trash = [-90, 116.5f];
    public static readonly float[] Sacks = [68.5f, -68];

    /// <summary>Workers get as much out of it as they have time for.</summary>
    public const float Grove = -79;

    /// <summary>Three pigs go in, and one monk comes out.</summary>
    public const float TemplePlace = 94;

    public const float Mound = 166, Wreck = -112.6f;

    /// <summary>By the old oaks, where squirrels are at home, and away from the cart; a new heap comes after so many seconds.</summary>
    public static readonly (float From, float To)[] AcornHeaps = [(-128, -118.5f), (122, 137)];
    public const int MostHeaps = 2;
    public const float HeapEvery = 60;

    /// <summary>Enough on each side for an exploration at the alchemy stand, and a new one after so many seconds.</summary>
    public static readonly (float From, float To)[] Mushrooms = [(-100, -65), (64, 112)];
    public const int MostMushrooms = 5;
    public const float MushroomEvery = 14;

    public const float HalfWidth = 4;
}
