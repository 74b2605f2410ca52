namespace Fenholt.Scenes;

public static class TreeClips
{
    /// <summary>A light wind. The far half of the crown follows with a delay.</summary>
    public static readonly Clip Wind = new("Wind", 5)
    {
        { "crown", (0, -0.9, 0, 0), (0.45, 1.3, 0, 0), (0.7, 0.4, 0, 0), (1, -0.9, 0, 0) },
        { "crown-back", (0, 0.6, 0, 0), (0.25, -1, 0, 0), (0.6, 1.2, 0, 0), (1, 0.6, 0, 0) },
        { "acorns", (0, 1, 0, 0), (0.5, -1.5, 0, 0), (1, 1, 0, 0) },
    };
}
