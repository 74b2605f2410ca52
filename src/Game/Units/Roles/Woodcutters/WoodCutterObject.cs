namespace Fenholt.Units;

/// <summary>Builds, repairs, gathers and, at night, fights with an axe.</summary>
public class WoodCutterObject : WorkerUnit;
