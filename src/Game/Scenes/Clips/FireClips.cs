/*
 * Keyframe tables for flames, which change size and sway through scale and angle. Burn and Out
 * name the same three parts, so switching from one to the other lights or puts out the same
 * figure.
 */
namespace Fenholt.Scenes;

/// <summary>
/// A figure for Burn and Out needs the parts glow-flame-1 to glow-flame-3, while Flicker expects a
/// single glow-flame.
/// </summary>
public static class FireClips
{
    /// <summary>Three flames that grow and shrink in turn.</summary>
    public static readonly Clip Burn = new("Burn", 0.9)
    {
        { "glow-flame-1", (0, 0, 0, 0, 1), (0.35, 2, 0, 0, 0.72), (0.7, -2, 0, 0, 1.06), (1, 0, 0, 0, 1) },
        { "glow-flame-2", (0, 0, 0, 0, 0.7), (0.3, -3, 0, 0, 1.05), (0.6, 2, 0, 0, 0.75), (1, 0, 0, 0, 0.7) },
        { "glow-flame-3", (0, 2, 0, 0, 0.8), (0.2, 0, 0, 0, 0.66), (0.85, -2, 0, 0, 1.04), (1, 2, 0, 0, 0.8) },
    };

    /// <summary>Only the logs are visible.</summary>
    public static readonly Clip Out = new("Out", 1)
    {
        { "glow-flame-1", (0, 0, 0, 0, 0), (1, 0, 0, 0, 0) },
        { "glow-flame-2", (0, 0, 0, 0, 0), (1, 0, 0, 0, 0) },
        { "glow-flame-3", (0, 0, 0, 0, 0), (1, 0, 0, 0, 0) },
    };

    /// <summary>For a single small flame.</summary>
    public static readonly Clip Flicker = new("Flicker", 1.1)
    {
        { "glow-flame", (0, 0, 0, 0, 1), (0.2, 4, 0, 0, 0.9), (0.45, -3, 0, 0, 1.06), (0.7, 3, 0, 0, 0.94), (1, 0, 0, 0, 1) },
    };
}
