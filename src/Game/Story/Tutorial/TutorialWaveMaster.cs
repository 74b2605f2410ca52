namespace Fenholt.Story;

/// <summary>Sends the two waves of the very first day itself.</summary>
public sealed class TutorialWaveMaster : Component
{
    /// <summary>The night's own waves wait for the tutorial.</summary>
    public static bool isActive { get; internal set; }
}
