/*
 * Derives the spider mother's common clips from those of the ordinary spider and adds one of her
 * own. Idle, Crawl, Bite, Hurt and Die pass through Sized with the same factor, so a change to a
 * spider clip reaches her too. Birth is written out by hand and isn't sized. Its keys are
 * fractions of the 2.2 seconds: three strains peak at 0.16, 0.36 and 0.56, each stronger than the
 * last, and the "birth" event at 0.62, about 1.36 seconds in, falls just as the abdomen collapses.
 */
namespace Fenholt.Scenes;

/// <summary>The animations of the spider mother.</summary>
public static class SpiderMotherClips
{
    /// <summary>
    /// Shared by the five derived clips, so that they stay in proportion to each other.
    /// </summary>
    const float Size = 1.34f;

    public static readonly Clip Idle = SpiderClips.Idle.Sized(Size);
    public static readonly Clip Crawl = SpiderClips.Crawl.Sized(Size);
    public static readonly Clip Bite = SpiderClips.Bite.Sized(Size);
    public static readonly Clip Hurt = SpiderClips.Hurt.Sized(Size);
    public static readonly Clip Die = SpiderClips.Die.Sized(Size);

    /// <summary>Lifts the abdomen, strains, and releases the young with a jolt.</summary>
    public static readonly Clip Birth = new("Birth", 2.2, loops: false)
    {
        {
            "body", (0, 0, 0, 0), (0.16, 9, 16, 16), (0.26, 7, 12, 10), (0.36, 11, 18, 20), (0.46, 8, 14, 12), (0.56, 13, 22, 26),
            (0.66, -7, -8, -4), (0.8, -4, -4, 0), (1, 0, 0, 0)
        },
        {
            "abdomen", (0, 0, 0, 0, 1), (0.16, 18, 0, -10, 1.08), (0.26, 14, 0, -6, 1.02), (0.36, 22, 0, -12, 1.14),
            (0.46, 17, 0, -8, 1.05), (0.56, 27, 0, -16, 1.22), (0.64, -16, 0, 10, 0.86), (0.72, -8, 0, 4, 0.98), (1, 0, 0, 0, 1)
        },
        {
            "glow-sac", (0, 0, 0, 0, 1), (0.16, 0, 0, 0, 1.15), (0.26, 0, 0, 0, 1), (0.36, 0, 0, 0, 1.25), (0.46, 0, 0, 0, 1.05),
            (0.56, 0, 0, 0, 1.45), (0.64, 0, 0, 0, 0.5), (1, 0, 0, 0, 1)
        },
        { "head", (0, 0, 0, 0), (0.16, -16, 0, 0), (0.36, -20, 0, 0), (0.56, -30, 0, 0), (0.66, 16, 4, 0), (0.8, 8, 0, 0), (1, 0, 0, 0) },
        {
            "jaw", (0, 0, 0, 0), (0.16, 14, 0, 2), (0.26, 4, 0, 0), (0.36, 20, 0, 3), (0.46, 6, 0, 0), (0.54, 38, 0, 6), (0.68, 34, 0, 6),
            (0.8, 0, 0, 0), (1, 0, 0, 0)
        },
        { "leg-front-4", (0, 0, 0, 0), (0.5, 10, 0, 0), (0.64, 0, 0, 0), (1, 0, 0, 0) },
        { "leg-back-4", (0, 0, 0, 0), (0.5, 12, 0, 0), (0.64, 0, 0, 0), (1, 0, 0, 0) },
        { 0.03, "labour" },
        { 0.62, "birth" },
    };
}
