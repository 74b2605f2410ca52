namespace Fenholt.Engine;

/// <summary>What lies over what, bottom to top.</summary>
public enum SortingLayer : byte
{
    Sky,
    Far,
    Default,
    Ground,
    Units,
    Near,
    UI,
    /// <summary>What the tutorial lifts above its dimming.</summary>
    SpriteMask,
    Top,
}

public static class SortingLayers
{
    /// <summary>Lamps light up the play plane and what stands right before it.</summary>
    public static bool IsLit(this SortingLayer layer) => layer is >= SortingLayer.Default and <= SortingLayer.Near;

    /// <summary>Bloom, haze and vignette belong to the world, never to what lies over it.</summary>
    public static bool IsWorld(this SortingLayer layer) => layer < SortingLayer.UI;
}
