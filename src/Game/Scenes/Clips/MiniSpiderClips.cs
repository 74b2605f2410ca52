/*
 * Mixes clips written for the small spider with two borrowed from SpiderClips. Pounce moves the
 * root itself, out to x = 130 at 0.69 and back to 0 at 0.97, so the spider ends where it started.
 * Its pounce mark falls at 0.5, after 0.65 seconds of crouching and trembling.
 */
namespace Fenholt.Scenes;

/// <summary>The animations of small spiders. They have two legs on each side and hop.</summary>
public static class MiniSpiderClips
{
    /// <summary>
    /// Half the size of the exploding spider's 0.64. It affects only the borrowed Hurt and Die;
    /// offsets in the other clips are already meant for this figure.
    /// </summary>
    const float Size = 0.32f;

    /// <summary>
    /// Two small hops, at 0.1 and 0.58, with stillness between them. The head tilts to 12 degrees
    /// and then to -8, and holds each for a while.
    /// </summary>
    public static readonly Clip Idle = new("Idle", 1.1)
    {
        { "body", (0, 0, 0, 0), (0.1, 0, 0, -5), (0.2, 0, 0, 0), (0.5, 0, 0, 0), (0.58, 0, 0, -4), (0.66, 0, 0, 0), (1, 0, 0, 0) },
        { "head", (0, 0, 0, 0), (0.3, 12, 0, 0), (0.5, 12, 0, 0), (0.6, -8, 0, 0), (0.9, -8, 0, 0), (1, 0, 0, 0) },
        { "abdomen", (0, 0, 0, 0), (0.5, 8, 0, 0), (1, 0, 0, 0) },
    };

    /// <summary>
    /// A full cycle takes 0.24 seconds. The body rises to -6 at 0.25 and 0.75, once for each group
    /// of legs, which gives the hopping look.
    /// </summary>
    public static readonly Clip Crawl = new("Crawl", 0.24)
    {
        new Gait
        {
            // Diagonal legs share a group: the first front leg moves with the second back leg.
            // Both groups together must name all four legs of the figure.
            Leg = 36, Stride = 40, Stance = 0.5, Swing = 22, Lift = 9, Gather = 0, First = ["leg-front-1", "leg-back-2"],
            Second = ["leg-back-1", "leg-front-2"],
        },
        { "body", (0, 3, 0, 2), (0.25, -3, 0, -6), (0.5, 3, 0, 2), (0.75, -3, 0, -6), (1, 3, 0, 2) },
        { "abdomen", (0, -8, 0, 0), (0.5, 8, 0, 0), (1, -8, 0, 0) },
        { "head", (0, 4, 0, 0), (0.5, -4, 0, 0), (1, 4, 0, 0) },
    };

    /// <summary>Jumps at its target, bites where it lands and hops back.</summary>
    public static readonly Clip Pounce = new("Pounce", 1.3, loops: false)
    {
        {
            "root", (0, 0, 0, 0), (0.5, 0, -10, 0), (0.58, -20, 20, -40), (0.69, 16, 130, -70), (0.76, 10, 120, -60), (0.88, -10, 40, -50),
            (0.97, 0, 0, 0), (1, 0, 0, 0)
        },
        {
            "body", (0, 0, 0, 0), (0.14, 0, -3, 4), (0.2, 0, 3, 6), (0.26, 0, -3, 8), (0.32, 0, 3, 10), (0.38, 0, -3, 12),
            (0.5, 10, -6, 14), (0.6, 0, 0, 0), (1, 0, 0, 0)
        },
        { "abdomen", (0, 0, 0, 0, 1), (0.5, 26, 0, 0, 1.15), (0.6, -20, 0, 0, 1), (0.9, 0, 0, 0, 1) },
        { "head", (0, 0, 0, 0), (0.5, -20, 0, 0), (0.69, 22, 4, 0), (0.8, 0, 0, 0), (1, 0, 0, 0) },
        { "leg-front-1", (0, 0, 0, 0), (0.5, -10, 4, -6), (0.6, -60, 8, 0), (0.72, -80, 8, 0), (0.9, -10, 0, 0), (1, 0, 0, 0) },
        { "leg-back-1", (0, 0, 0, 0), (0.5, -10, 4, -6), (0.6, -70, 8, 0), (0.72, -90, 8, 0), (0.9, -10, 0, 0), (1, 0, 0, 0) },
        { "leg-front-2", (0, 0, 0, 0), (0.5, 14, -4, -6), (0.6, 50, -4, 0), (0.72, 30, 0, 0), (0.9, 10, 0, 0), (1, 0, 0, 0) },
        { "leg-back-2", (0, 0, 0, 0), (0.5, 14, -4, -6), (0.6, 56, -4, 0), (0.72, 34, 0, 0), (0.9, 10, 0, 0), (1, 0, 0, 0) },
        { 0.5, "pounce" },
    };

    /// <summary>
    /// Taken over with all its parts, unlike Die.
    /// </summary>
    public static readonly Clip Hurt = SpiderClips.Hurt.Sized(Size);

    /// <summary>
    /// Removes the third and fourth pairs of legs, which this figure doesn't have, and the jaw. The
    /// remaining parts fall as they do for the large spider, at the smaller size.
    /// </summary>
    public static readonly Clip Die = SpiderClips.Die.Without("jaw", "leg-front-3", "leg-back-3", "leg-front-4", "leg-back-4").Sized(Size);
}
