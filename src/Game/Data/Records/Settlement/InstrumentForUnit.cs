namespace Fenholt.Data;

/// <summary>
/// The products of workplaces: first the tools for recruits, then items for the hero's bag. Saves use the names as keys and
/// also store the numbers, so neither may change.
/// </summary>
public enum InstrumentForUnit { PitchFork, Shield, Bow, CrossBow, Flamethrower, None, Grenade, FuelRefill, HealingPotion, Stew }
