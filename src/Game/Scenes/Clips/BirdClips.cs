namespace Fenholt.Scenes;

public static class BirdClips
{
    /// <summary>Switches between the raised and the lowered wings.</summary>
    public static readonly Clip Flap = new("Flap", 0.7)
    {
        { "wings-up", (0, 0, 0, 0, 1), (0.4, 0, 0, 0, 0), (0.7, 0, 0, 0, 0), (1, 0, 0, 0, 1) },
        { "wings-down", (0, 0, 0, 0, 0), (0.4, 0, 0, 0, 0), (0.55, 0, 0, 0, 1), (0.7, 0, 0, 0, 0), (1, 0, 0, 0, 0) },
    };
}
