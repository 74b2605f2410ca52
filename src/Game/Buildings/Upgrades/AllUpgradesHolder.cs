namespace Fenholt.Buildings;

/// <summary>Marks the object below which a level's upgrades stand.</summary>
public sealed class AllUpgradesHolder : Component;
