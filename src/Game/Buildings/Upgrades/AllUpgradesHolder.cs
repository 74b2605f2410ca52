namespace Fenholt.Buildings;

/// <summary>Marks the object that contains a level's upgrades.</summary>
public sealed class AllUpgradesHolder : Component;
