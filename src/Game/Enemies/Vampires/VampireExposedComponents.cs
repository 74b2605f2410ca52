namespace Fenholt.Enemies;

/// <summary>The mouth of a vampire that has something to say: only those of the crypt do.</summary>
public sealed class VampireExposedComponents : Component
{
    public required DialoguePlayer DialoguePlayer { get; init; }
    public required DialogueAppearer DialogueApearer { get; init; }
}
