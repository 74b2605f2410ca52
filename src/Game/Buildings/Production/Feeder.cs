namespace Fenholt.Buildings;

/// <summary>Cooks for the whole squad of the hero.</summary>
public sealed class Feeder : ProductionBase;
