namespace Fenholt.Engine;

/// <summary>The drawing order, from back to front.</summary>
public enum SortingLayer : byte
{
    Sky,
    Far,
    Default,
    Ground,
    Units,
    Near,
    UI,
    /// <summary>For what the tutorial shows above its dimming.</summary>
    SpriteMask,
    Top,
}

public static class SortingLayers
{
    /// <summary>Lamps light the play plane and what stands right in front of it.</summary>
    public static bool IsLit(this SortingLayer layer) => layer is >= SortingLayer.Default and <= SortingLayer.Near;

    /// <summary>Bloom, haze and vignette apply to the world, never to the interface.</summary>
    public static bool IsWorld(this SortingLayer layer) => layer < SortingLayer.UI;
}
