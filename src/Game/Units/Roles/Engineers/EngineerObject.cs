namespace Fenholt.Units;

/// <summary>Builds what is too large for others, and breaks doors open.</summary>
public class EngineerObject : UnitObject;
