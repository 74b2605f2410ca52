namespace Fenholt.Scenes;

public static class BuildingClips
{
    /// <summary>A banner in a light wind.</summary>
    public static readonly Clip Flutter = new("Flutter", 2.6f)
    {
        { "cloth", (0, -2, 0, 0), (0.3, 3, 0, 0), (0.55, 0, 0, 0), (0.75, 2.5, 0, 0), (1, -2, 0, 0) },
    };

    /// <summary>A flag and other cloth in the wind.</summary>
    public static readonly Clip Wind = new("Wind", 2.6)
    {
        { "flag", (0, -3, 0, 0, 1), (0.2, 4, 0, 0, 0.92), (0.45, -1, 0, 0, 1.04), (0.7, 5, 0, 0, 0.94), (1, -3, 0, 0, 1) },
    };

    /// <summary>The building shakes under a hammer.</summary>
    public static readonly Clip Work = new("Work", 0.9)
    {
        { "whole", (0, 0, 0, 0, 1), (0.5, 0, 0, 0, 1.006), (0.6, 0, 0, 0, 0.985), (0.75, 0, 0, 0, 1.004), (1, 0, 0, 0, 1) },
        { "anvil", (0, 0, 0, 0), (0.58, 0, 0, 0), (0.63, -3, 0, 2), (0.7, 2, 0, 0), (1, 0, 0, 0) },
        { "gear", (0, 0, 0, 0), (0.5, -4, 0, 0), (0.62, 40, 0, 0), (1, 0, 0, 0) },
        { 0.6, "work" },
    };

    /// <summary>The gear is wiped clean and then turns.</summary>
    public static readonly Clip Wipe = new("Wipe", 0.9)
    {
        { "whole", (0, 0, 0, 0, 1), (0.5, 0, 0, 0, 1.003), (1, 0, 0, 0, 1) },
        { "gear", (0, 0, 0, 0), (0.3, -20, 0, 0), (0.62, -40, 0, 0), (0.8, -8, 0, 0), (1, 0, 0, 0) },
        { 0.6, "work" },
    };

    /// <summary>Boiling and stirring: the lid jumps, the ladle and the scales move.</summary>
    public static readonly Clip Brew = new("Brew", 1.6)
    {
        { "lid", (0, 0, 0, 0), (0.3, -4, 0, -5), (0.36, 3, 0, -9), (0.44, 0, 0, 0), (0.7, 5, 0, -6), (0.78, 0, 0, 0), (1, 0, 0, 0) },
        { "ladle", (0, -9, -14, 0), (0.25, 0, 0, -4), (0.5, 9, 14, 0), (0.75, 0, 0, 4), (1, -9, -14, 0) },
        { "pot", (0, 0, 0, 0), (0.5, 1.5, 0, 0), (1, 0, 0, 0) },
        { "scales", (0, 0, 0, 0), (0.2, 7, 0, 0), (0.45, -5, 0, 0), (0.7, 3, 0, 0), (1, 0, 0, 0) },
        { 0.4, "work" },
    };

    /// <summary>A quill writes.</summary>
    public static readonly Clip Write = new("Write", 1.2)
    {
        { "quill", (0, 0, -8, 0), (0.2, 8, -2, 0), (0.4, -6, 6, 0), (0.6, 8, 12, 0), (0.8, -4, 18, -2), (0.9, 4, 8, -8), (1, 0, -8, 0) },
        { 0.5, "work" },
    };
}
