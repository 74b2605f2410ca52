namespace Fenholt.Enemies;

/// <summary>The speech bubble of a vampire. Only those in a crypt have one.</summary>
public sealed class VampireExposedComponents : Component
{
    public required DialoguePlayer DialoguePlayer { get; init; }
    public required DialogueAppearer DialogueApearer { get; init; }
}
