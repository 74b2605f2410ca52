/*
 * Keyframe tables for a cocoon at rest and one that bursts. In Tear the shaking grows from 4 to 9
 * degrees, the burst mark comes after about 1.24 seconds, and the glow shrinks to nothing by the
 * end.
 */
namespace Fenholt.Scenes;

/// <summary>The animations of cocoons.</summary>
public static class CocoonClips
{
    /// <summary>
    /// Swells gently, then twitches between 0.5 and 0.68, about 1.6 to 2.2 seconds in. The glow
    /// shifts and grows during the twitch, as if something moved inside.
    /// </summary>
    public static readonly Clip Sleep = new("Sleep", 3.2)
    {
        {
            "root", (0, 0, 0, 0, 1), (0.3, 0, 0, 0, 1.02), (0.5, 0, 0, 0, 1), (0.56, -2, 0, 0, 1), (0.6, 2, 0, 0, 1), (0.64, -1, 0, 0, 1),
            (0.68, 0, 0, 0, 1), (1, 0, 0, 0, 1)
        },
        { "glow-inside", (0, 0, 0, 0, 1), (0.5, 0, 0, -4, 1), (0.58, 0, 6, -8, 1.3), (0.7, 0, -4, 0, 1), (1, 0, 0, 0, 1) },
    };

    /// <summary>Slow enough for the hero to step back.</summary>
    public static readonly Clip Tear = new("Tear", 1.3, loops: false)
    {
        {
            "root", (0, 0, 0, 0, 1), (0.1, -4, 0, 0, 1.03), (0.2, 5, 0, 0, 0.98), (0.3, -6, 0, 0, 1.05), (0.4, 7, 0, 0, 0.97),
            (0.5, -8, 0, 0, 1.07), (0.6, 9, 0, 0, 0.96), (0.7, -9, 0, 0, 1.1), (0.8, 8, 0, 0, 0.95), (0.94, 0, 0, 0, 1.16), (1, 0, 0, 0, 1)
        },
        { "glow-inside", (0, 0, 0, 0, 1), (0.5, 0, 6, -10, 1.5), (0.94, 0, 0, -16, 2), (1, 0, 0, 0, 0) },
        { 0.02, "stir" },
        { 0.95, "burst" },
    };
}
