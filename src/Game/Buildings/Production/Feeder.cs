namespace Fenholt.Buildings;

/// <summary>Cooks for all who are with the hero.</summary>
public sealed class Feeder : ProductionBase;
