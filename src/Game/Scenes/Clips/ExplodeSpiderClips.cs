/*
 * Combines clips borrowed from SpiderClips, adapted in size, with clips written for this spider
 * alone. Fuse and Leap belong together: Fuse ends with the leap mark, and the abdomen and the sac
 * start Leap at the scales where Fuse left them, 1.4 and 1.5. Change those keys in pairs, or the
 * swollen parts jump at the handover. The short loops at the end each move a single part and run
 * on top of the other clips.
 */
namespace Fenholt.Scenes;

/// <summary>The animations of the exploding spider. The parts on its back also move by themselves.</summary>
public static class ExplodeSpiderClips
{
    /// <summary>
    /// Applied only to the clips taken from SpiderClips. The tables written out below already have
    /// their final values, so changing this number doesn't touch them.
    /// </summary>
    const float Size = 0.64f;

    /// <summary>
    /// Leaves the abdomen to Swell. As that runs in an additive layer, keys for the abdomen here
    /// would add to its movement. The keys for the jaw are dropped as well.
    /// </summary>
    public static readonly Clip Idle = SpiderClips.Idle.Without("abdomen", "jaw").Sized(Size);
    /// <summary>
    /// Drops the abdomen for the same reason as Idle, but keeps any other part that the spider's
    /// crawl moves.
    /// </summary>
    public static readonly Clip Crawl = SpiderClips.Crawl.Without("abdomen").Sized(Size);
    /// <summary>
    /// Keeps the abdomen, unlike Idle and Crawl, so the fall of the body can include it.
    /// </summary>
    public static readonly Clip Die = SpiderClips.Die.Without("jaw").Sized(Size);
    /// <summary>
    /// Nothing is removed here; only the size is adapted.
    /// </summary>
    public static readonly Clip Hurt = SpiderClips.Hurt.Sized(Size);

    /// <summary>Presses itself to the ground and swells. This gives the player time to kill it or to run.</summary>
    public static readonly Clip Fuse = new("Fuse", 1.1, loops: false)
    {
        { "body", (0, 0, 0, 0), (0.2, 4, -4, 22), (0.8, 7, -14, 26), (0.92, 8, -20, 28), (1, -8, 0, 4) },
        { "head", (0, 0, 0, 0), (0.2, -10, 0, 0), (0.5, -4, 0, 0), (0.8, -16, 0, 0), (1, -10, 0, 0) },
        {
            "abdomen", (0, 0, 0, 0, 1), (0.14, 8, 0, 0, 1.08), (0.26, 8, 0, 0, 1), (0.38, 12, 0, 0, 1.16), (0.48, 12, 0, 0, 1.04),
            (0.58, 15, 0, 0, 1.24), (0.66, 15, 0, 0, 1.1), (0.74, 18, 0, 0, 1.32), (0.8, 18, 0, 0, 1.18), (0.88, 21, 0, 0, 1.4),
            (1, 12, 0, 0, 1.4)
        },
        {
            "glow-sac", (0, 0, 0, 0, 1), (0.14, 0, 0, -3, 1.1), (0.26, 0, 0, 0, 1), (0.38, 0, 0, -5, 1.2), (0.48, 0, 0, -1, 1.04),
            (0.58, 0, 0, -8, 1.3), (0.66, 0, 0, -3, 1.1), (0.74, 0, 0, -10, 1.4), (0.8, 0, 0, -6, 1.2), (0.88, 0, 0, -13, 1.5),
            (1, 0, 0, -13, 1.5)
        },
        { "leg-front-1", (0, 0, 0, 0), (0.2, -14, 8, -12), (0.92, -18, 10, -16), (1, -10, 0, 0) },
        { "leg-back-1", (0, 0, 0, 0), (0.2, -16, 8, -12), (0.92, -20, 10, -16), (1, -12, 0, 0) },
        { "leg-front-2", (0, 0, 0, 0), (0.2, -6, 4, -14), (0.92, -8, 6, -18), (1, -4, 0, 0) },
        { "leg-back-2", (0, 0, 0, 0), (0.2, -6, 4, -14), (0.92, -8, 6, -18), (1, -4, 0, 0) },
        { "leg-front-3", (0, 0, 0, 0), (0.2, 8, -4, -14), (0.92, 12, -6, -18), (1, 8, 0, 0) },
        { "leg-back-3", (0, 0, 0, 0), (0.2, 8, -4, -14), (0.92, 12, -6, -18), (1, 8, 0, 0) },
        { "leg-front-4", (0, 0, 0, 0), (0.2, 16, -8, -12), (0.92, 22, -10, -16), (1, 16, 0, 0) },
        { "leg-back-4", (0, 0, 0, 0), (0.2, 18, -8, -12), (0.92, 24, -10, -16), (1, 18, 0, 0) },
        { 0.02, "fuse" },
        { 1, "leap" },
    };

    /// <summary>All legs stretched forward. Code moves the spider through the air.</summary>
    public static readonly Clip Leap = new("Leap", 0.6, loops: false)
    {
        { "root", (0, -24, 0, 0), (0.5, -4, 0, 0), (1, 26, 0, 0) },
        { "abdomen", (0, 12, 0, 0, 1.4), (0.5, 0, 0, 0, 1.5), (1, -10, 0, 0, 1.65) },
        { "glow-sac", (0, 0, 0, -13, 1.5), (0.5, 0, 0, -16, 1.6), (1, 0, 0, -21, 1.8) },
        { "head", (0, -10, 0, 0), (0.5, -16, 0, 0), (1, -22, 0, 0) },
        { "leg-front-1", (0, 20, 0, 0), (0.4, -50, 10, -6), (1, -64, 14, -10) },
        { "leg-back-1", (0, 24, 0, 0), (0.4, -58, 10, -6), (1, -72, 14, -10) },
        { "leg-front-2", (0, 26, 0, 0), (0.4, -24, 6, 0), (1, -40, 8, -6) },
        { "leg-back-2", (0, 28, 0, 0), (0.4, -28, 6, 0), (1, -44, 8, -6) },
        { "leg-front-3", (0, 40, -6, 0), (0.4, 30, -6, 0), (1, 10, 0, 0) },
        { "leg-back-3", (0, 44, -6, 0), (0.4, 34, -6, 0), (1, 12, 0, 0) },
        { "leg-front-4", (0, 56, -10, 0), (0.4, 46, -8, 0), (1, 26, 0, 0) },
        { "leg-back-4", (0, 60, -10, 0), (0.4, 50, -8, 0), (1, 30, 0, 0) },
    };

    // Parts that move by themselves, each in an additive layer.

    public static readonly Clip Peer = new("Peer", 1.9)
    {
        { "head", (0, 0, 0, 0), (0.2, -5, 0, 0), (0.3, 6, 0, 1), (0.6, 6, 0, 1), (0.7, -3, 0, 0), (1, 0, 0, 0) },
    };

    /// <summary>
    /// Breathes once in 0.9 seconds, between scale 1 and 1.07. The first and last keys are equal,
    /// so the loop closes without a jump.
    /// </summary>
    public static readonly Clip Swell = new("Swell", 0.9)
    {
        { "abdomen", (0, -3, 0, 0, 1), (0.5, 3, 0, 0, 1.07), (1, -3, 0, 0, 1) },
    };

    /// <summary>
    /// Takes half as long as Swell, so the sac throbs twice for each breath if both start together.
    /// It overshoots to 0.94 before it settles at 1.
    /// </summary>
    public static readonly Clip Throb = new("Throb", 0.45)
    {
        { "glow-sac", (0, 0, 0, 0, 1), (0.3, 3, 0, 0, 1.16), (0.6, -2, 0, 0, 0.94), (1, 0, 0, 0, 1) },
    };

    /// <summary>
    /// Blinks twice in a row: the eyes shrink to 0.15 at 0.49 and again at 0.58, about 1.3 and 1.5
    /// seconds in. They stay open for the rest of the loop.
    /// </summary>
    public static readonly Clip Blink = new("Blink", 2.6)
    {
        {
            "glow-eyes", (0, 0, 0, 0, 1), (0.46, 0, 0, 0, 1), (0.49, 0, 0, 0, 0.15), (0.53, 0, 0, 0, 1), (0.58, 0, 0, 0, 0.15),
            (0.62, 0, 0, 0, 1), (1, 0, 0, 0, 1)
        },
    };
}
