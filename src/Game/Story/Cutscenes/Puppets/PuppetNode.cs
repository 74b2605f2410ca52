namespace Fenholt.Story;

/// <summary>The parts of a figure that a puppet copies.</summary>
public sealed class PuppetNode : Component
{
    public required string NodeName { get; init; }
    public required IReadOnlyList<Transform> NodeTransforms { get; init; }
}
