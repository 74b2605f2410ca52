/*
 * Keyframe tables for the bat, from flight to death. Each row names a part of the figure and lists
 * keys: the share of the clip's length, an angle, an x and y offset with y pointing down, and
 * optionally a scale. Looping clips repeat their first key at 1 so that the restart doesn't jump.
 * Rows with a single time and a text mark moments for other code, so those texts must match what
 * it expects.
 */
namespace Fenholt.Scenes;

/// <summary>Wings beat down faster than they rise, and the body hangs between them.</summary>
public static class BatClips
{
    /// <summary>
    /// The wings go from scale 1 to -0.8 in the first 0.4 of the clip, about 0.17 seconds, and need
    /// 0.25 seconds to return. The root is highest at that same 0.4, as if the beat had lifted it.
    /// The inner keys of the back wing come 0.02 later, so the wings don't move in lockstep.
    /// </summary>
    public static readonly Clip Fly = new("Fly", 0.42)
    {
        { "root", (0, 0, 0, 10), (0.4, 0, 0, -12), (1, 0, 0, 10) },
        { "wing-front", (0, 12, 0, 0, 1), (0.17, 6, 0, 2, 0.45), (0.23, 0, 0, 4, -0.35), (0.4, -16, 0, 6, -0.8), (0.64, -8, 0, 3, -0.4), (0.72, 0, 0, 2, 0.35), (1, 12, 0, 0, 1) },
        { "wing-back", (0, -12, 0, 0, 1), (0.19, -6, 0, 2, 0.45), (0.25, 0, 0, 4, -0.35), (0.42, 16, 0, 6, -0.8), (0.66, 8, 0, 3, -0.4), (0.74, 0, 0, 2, 0.35), (1, -12, 0, 0, 1) },
        { "body", (0, 4, 0, 0), (0.45, -5, 0, 0), (1, 4, 0, 0) },
        { "head", (0, -4, 0, 2), (0.5, 4, 0, -2), (1, -4, 0, 2) },
        { 0.2, "flap" },
    };

    /// <summary>Wings folded, head first.</summary>
    public static readonly Clip Dive = new("Dive", 0.5)
    {
        { "root", (0, 42, 0, 0), (0.5, 46, 0, 0), (1, 42, 0, 0) },
        { "wing-front", (0, -34, -6, 0, 0.5), (0.5, -38, -6, 0, 0.42), (1, -34, -6, 0, 0.5) },
        { "wing-back", (0, -20, 4, 0, 0.5), (0.5, -24, 4, 0, 0.42), (1, -20, 4, 0, 0.5) },
        { "head", (0, -22, 0, 0), (1, -22, 0, 0) },
    };

    /// <summary>
    /// Draws back until 0.3 and is furthest forward at 0.48. The hit mark comes just before that,
    /// 0.23 seconds after the start.
    /// </summary>
    public static readonly Clip Bite = new("Bite", 0.5, loops: false)
    {
        { "root", (0, 0, 0, 0), (0.3, -18, -14, -8), (0.48, 26, 22, 10), (0.66, 22, 18, 8), (1, 0, 0, 0) },
        { "wing-front", (0, 0, 0, 0, 1), (0.3, 20, 0, 0, 1.15), (0.48, -24, 0, 0, 0.5), (1, 0, 0, 0, 1) },
        { "wing-back", (0, 0, 0, 0, 1), (0.3, -20, 0, 0, 1.15), (0.48, 16, 0, 0, 0.5), (1, 0, 0, 0, 1) },
        { "head", (0, 0, 0, 0), (0.3, -20, 0, 0), (0.48, 24, 8, 4), (0.66, 18, 6, 2), (1, 0, 0, 0) },
        { 0.46, "hit" },
        { 0.95, "ended" },
    };

    /// <summary>
    /// Starts and ends at zero, and has no keys for the root or the wings.
    /// </summary>
    public static readonly Clip Hurt = new("Hurt", 0.3, loops: false)
    {
        { "body", (0, 0, 0, 0), (0.25, -18, -10, -4), (1, 0, 0, 0) },
        { "head", (0, 0, 0, 0), (0.3, -20, 0, 0), (1, 0, 0, 0) },
    };

    /// <summary>Spins and folds up; whoever lets it fall takes it to the ground.</summary>
    public static readonly Clip Die = new("Die", 0.7, loops: false)
    {
        { "root", (0, 0, 0, 0), (0.5, 160, 0, 0), (1, 196, 0, 0) },
        { "wing-front", (0, 0, 0, 0, 1), (0.3, -30, 0, 0, 0.5), (1, -46, 0, 0, 0.4) },
        { "wing-back", (0, 0, 0, 0, 1), (0.3, 30, 0, 0, 0.5), (1, 40, 0, 0, 0.4) },
        { "head", (0, 0, 0, 0), (0.5, 24, 0, 0), (1, 30, 0, 0) },
        { 0.02, "die" },
        { 1, "dead" },
    };
}
