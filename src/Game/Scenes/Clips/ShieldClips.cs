namespace Fenholt.Scenes;

/// <summary>Animations that only shield carriers have.</summary>
public static class ShieldClips
{
    /// <summary>For a layer of its own. Keeps the shield still while the legs move.</summary>
    public static readonly Clip Carry = new("Carry", 1.6)
    {
        { "arm-back", (0, -6, 2, -4), (0.5, -8, 2, -6), (1, -6, 2, -4) },
        { "tool-back", (0, 4, 0, 0), (0.5, 6, 0, 0), (1, 4, 0, 0) },
    };

    /// <summary>For the same layer. Holds the shield in front of the face.</summary>
    public static readonly Clip Raise = new("Raise", 1.2)
    {
        { "arm-back", (0, -34, 16, -16), (0.5, -36, 16, -18), (1, -34, 16, -16) },
        { "tool-back", (0, 26, 0, 0), (0.5, 27, 0, 0), (1, 26, 0, 0) },
    };

    /// <summary>Leans forward against attacks.</summary>
    public static readonly Clip Brace = new("Brace", 1.2)
    {
        { "body", (0, 9, 4, 8), (0.5, 10, 5, 10), (1, 9, 4, 8) },
        { "head", (0, 4, 4, 8), (0.5, 5, 4, 9), (1, 4, 4, 8) },
        { "arm-front", (0, 38, 0, 0), (0.5, 34, 0, 0), (1, 38, 0, 0) },
        { "leg-front", (0, 20, -12, 2), (1, 20, -12, 2) },
        { "leg-back", (0, -12, 12, 0), (1, -12, 12, 0) },
        { "ear-front", (0, -10, 0, 0), (0.3, -14, 0, 0), (0.36, -4, 0, 0), (0.42, -12, 0, 0), (1, -10, 0, 0) },
        { "tail", (0, 0, 0, 0), (0.5, 12, 0, 0), (1, 0, 0, 0) },
    };

    /// <summary>For an additive layer. The shield is hit.</summary>
    public static readonly Clip Block = new("Block", 0.3, loops: false)
    {
        { "arm-back", (0, 0, 0, 0), (0.2, 16, -10, 0), (0.5, 6, -4, 0), (1, 0, 0, 0) },
        { "tool-back", (0, 0, 0, 0), (0.2, -20, 0, 0), (0.45, 7, 0, 0), (1, 0, 0, 0) },
        { "body", (0, 0, 0, 0), (0.25, -6, -8, 0), (1, 0, 0, 0) },
        { "head", (0, 0, 0, 0), (0.3, 5, -2, 2), (1, 0, 0, 0) },
    };

    /// <summary>For a layer of its own. Holds both hands in front of the face, because the shield is broken.</summary>
    public static readonly Clip Cower = new("Cower", 0.5)
    {
        { "arm-front", (0, -92, 14, -4), (0.5, -97, 14, -5), (1, -92, 14, -4) },
        { "arm-back", (0, -104, 4, -6), (0.5, -99, 4, -5), (1, -104, 4, -6) },
        { "head", (0, 9, -2, 7), (0.25, 10, -1, 7), (0.5, 9, -3, 7), (0.75, 10, -1, 7), (1, 9, -2, 7) },
    };

    /// <summary>Takes a new shield from behind the back.</summary>
    public static readonly Clip TakeShield = new("TakeShield", 0.7, loops: false)
    {
        { "arm-back", (0, -20, 0, 0), (0.35, 88, -14, -4), (0.5, 88, -14, -4), (0.75, -58, 16, -20), (1, -6, 2, -4) },
        { "tool-back", (0, 0, 0, 0), (0.5, -60, 0, 0), (0.75, 44, 0, 0), (1, 4, 0, 0) },
        { 0.45, "shield" },
    };
}
