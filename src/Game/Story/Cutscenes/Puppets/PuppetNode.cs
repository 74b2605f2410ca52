namespace Fenholt.Story;

/// <summary>Where the strings of a puppet are tied.</summary>
public sealed class PuppetNode : Component
{
    public required string NodeName { get; init; }
    public required IReadOnlyList<Transform> NodeTransforms { get; init; }
}
