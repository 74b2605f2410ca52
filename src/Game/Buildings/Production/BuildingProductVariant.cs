namespace Fenholt.Buildings;

/// <summary>One of two tools that a building can make.</summary>
/// <param name="unitID">What a recruit becomes with it.</param>
public sealed record BuildingProductVariant(InstrumentForUnit instrumentType, string unitID);
