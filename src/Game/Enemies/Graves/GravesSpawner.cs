namespace Fenholt.Graves;

/// <summary>Fills the graveyard at nightfall.</summary>
public sealed class GravesSpawner : Component
{
    /// <summary>The living ones, in the order in which they came.</summary>
    public List<Grave> InstantiatedGraves { get; } = [];
}
