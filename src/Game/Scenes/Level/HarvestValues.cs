namespace Fenholt.Scenes;

/// <summary>Where the heaps lie. Each part of one is worth two coins.</summary>
static class HarvestValues
{
    public static readonly float[] Trash = [-56, 66];
    public static readonly float[] Sacks = [56, -67];

    public const float HalfWidth = 4;
}
