namespace Fenholt.Data;

/// <summary>
/// What workplaces make and a map has in stock: first the tools that arm recruits, then goods for the hero's bag.
/// The names are the keys of the stock, the numbers are saved.
/// </summary>
public enum InstrumentForUnit { PitchFork, Shield, Bow, CrossBow, Flamethrower, None, Grenade, FuelRefill, HealingPotion, Stew }
