namespace Fenholt.Scenes;

/// <summary>The positions of resources to gather. Each part of a heap is worth two coins.</summary>
static class HarvestValues
{
    public static readonly float[] Trash = [-90, 116.5f];
    public static readonly float[] Sacks = [68.5f, -68];

    /// <summary>The position of the grove, whose trees bear faster with more workers.</summary>
    public const float Grove = -79;

    /// <summary>The position of the temple.</summary>
    public const float TemplePlace = 94;

    public const float Mound = 166, Wreck = -112.6f;

    /// <summary>Heaps appear near the old oaks, but away from the cart, one every HeapEvery seconds.</summary>
    public static readonly (float From, float To)[] AcornHeaps = [(-128, -118.5f), (122, 137)];
    public const int MostHeaps = 2;
    public const float HeapEvery = 60;

    /// <summary>Each side has enough for one research at the alchemy stand. A new one appears after MushroomEvery seconds.</summary>
    public static readonly (float From, float To)[] Mushrooms = [(-100, -65), (64, 112)];
    public const int MostMushrooms = 5;
    public const float MushroomEvery = 14;

    public const float HalfWidth = 4;
}
