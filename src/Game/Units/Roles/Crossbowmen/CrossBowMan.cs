namespace Fenholt.Units;

/// <summary>Shoots slowly and hard.</summary>
public class CrossBowMan : UnitObject;
