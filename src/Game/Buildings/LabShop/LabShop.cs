namespace Fenholt.Buildings;

/// <summary>Brews one of two things, and sells them over its counter. Two work faster in it than one.</summary>
public sealed class LabShop : DualProductionBase;
