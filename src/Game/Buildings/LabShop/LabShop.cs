namespace Fenholt.Buildings;

/// <summary>Brews one of two products and sells them at its counter. Two workers are faster than one.</summary>
public sealed class LabShop : DualProductionBase;
