namespace Fenholt.Buildings;

/// <summary>One of the products that a building can make.</summary>
/// <param name="unitID">The unit that a recruit becomes with it. Empty for products that go into the hero's bag.</param>
public sealed record BuildingProductVariant(InstrumentForUnit instrumentType, string unitID = "")
{
    /// <summary>The product's own bar and marks above the building.</summary>
    public BuildingWorkProgress progressBar { get; init; } = null!;
}
