/*
 * Keyframe tables for the life of a grave: it grows, waits, emits and collapses. Grow ends with
 * the stone upright and the cracks at scale 1, which is where Wait and Collapse begin, so these
 * can follow without a jump. Collapse leaves the stone 60 lower and the cracks at 0, and only Grow
 * brings them back from there.
 */
namespace Fenholt.Scenes;

/// <summary>The animations of graves.</summary>
public static class GraveClips
{
    /// <summary>Rises out of the ground.</summary>
    public static readonly Clip Grow = new("Grow", 1.6, loops: false)
    {
        {
            "root", (0, 0, 0, 0, 0.02), (0.2, 0, 0, 0, 0.12), (0.3, 0, 3, 0, 0.14), (0.36, 0, -3, 0, 0.14), (0.62, 0, 0, 0, 1.08),
            (0.72, 0, 0, 0, 0.96), (0.8, 0, 0, 0, 1), (1, 0, 0, 0, 1)
        },
        { "whole", (0, -8, 0, 0), (0.6, 5, 0, 0), (0.8, -2, 0, 0), (1, 0, 0, 0) },
        { "glow-cracks", (0, 0, 0, 0, 0), (0.8, 0, 0, 0, 0), (0.9, 0, 0, 0, 1.3), (1, 0, 0, 0, 1) },
        { 0.02, "open" },
    };

    /// <summary>
    /// Only the cracks move: they dim to 0.1 and return within about 0.27 seconds, then stay lit
    /// for the rest of the loop.
    /// </summary>
    public static readonly Clip Wait = new("Wait", 3.4)
    {
        { "glow-cracks", (0, 0, 0, 0, 1), (0.44, 0, 0, 0, 1), (0.48, 0, 0, 0, 0.1), (0.52, 0, 0, 0, 1), (1, 0, 0, 0, 1) },
    };

    /// <summary>
    /// A quick shake, repeated for as long as it plays. The cracks stay between 1.1 and 1.4, above
    /// their resting size in Wait. The back has its keys at other times than the whole stone, so
    /// the two rattle against each other.
    /// </summary>
    public static readonly Clip Emit = new("Emit", 0.5)
    {
        { "whole", (0, -1.5, 0, 0), (0.25, 2, 3, -2), (0.5, -2, -3, 0), (0.75, 2, 2, -3), (1, -1.5, 0, 0) },
        { "back", (0, 2, 0, 0), (0.4, -3, 0, 0), (0.8, 3, 0, 0), (1, 2, 0, 0) },
        { "mound", (0, 0, 0, 0, 1), (0.3, 0, 2, 0, 1.16), (0.6, 0, -2, 0, 0.96), (1, 0, 0, 0, 1) },
        { "glow-cracks", (0, 0, 0, 0, 1.1), (0.5, 0, 0, 0, 1.4), (1, 0, 0, 0, 1.1) },
    };

    /// <summary>The stone leans, falls and sinks into the ground.</summary>
    public static readonly Clip Collapse = new("Collapse", 1.8, loops: false)
    {
        {
            "whole", (0, 0, 0, 0, 1), (0.08, -7, 0, 0, 1), (0.16, -4, 0, 0, 1), (0.4, -78, -20, 0, 1), (0.46, -72, -20, 0, 1),
            (0.52, -78, -20, 0, 1), (1, -78, -20, 60, 1)
        },
        { "back", (0, 0, 0, 0), (0.2, 14, 0, 0), (0.44, 64, 10, 0), (0.52, 58, 10, 0), (1, 64, 10, 60) },
        { "mound", (0, 0, 0, 0, 1), (0.5, 0, 0, 0, 0.8), (1, 0, 0, 6, 0.1) },
        { "glow-cracks", (0, 0, 0, 0, 1), (0.06, 0, 0, 0, 1.6), (0.14, 0, 0, 0, 0), (1, 0, 0, 0, 0) },
    };
}
