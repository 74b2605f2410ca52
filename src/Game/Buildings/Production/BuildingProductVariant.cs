namespace Fenholt.Buildings;

/// <summary>One of the things that a building can make.</summary>
/// <param name="unitID">What a recruit becomes with it; none: it is for the hero's bag.</param>
public sealed record BuildingProductVariant(InstrumentForUnit instrumentType, string unitID = "")
{
    /// <summary>Its own bar and marks over the building.</summary>
    public BuildingWorkProgress progressBar { get; init; } = null!;
}
