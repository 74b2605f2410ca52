namespace Fenholt.Scenes;

public static class BuildingClips
{
    /// <summary>The cloth beats from its pole.</summary>
    public static readonly Clip Wind = new("Wind", 2.6)
    {
        { "flag", (0, -3, 0, 0, 1), (0.2, 4, 0, 0, 0.92), (0.45, -1, 0, 0, 1.04), (0.7, 5, 0, 0, 0.94), (1, -3, 0, 0, 1) },
    };
}
