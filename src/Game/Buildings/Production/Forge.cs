namespace Fenholt.Buildings;

public sealed class Forge : ProductionBase;
