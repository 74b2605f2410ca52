namespace Fenholt.Data;

/// <summary>The tools that arm recruits. The names are the keys of a map's stock.</summary>
public enum InstrumentForUnit { PitchFork, Shield, Bow, CrossBow, Flamethrower, None }
