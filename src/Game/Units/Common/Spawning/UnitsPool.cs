namespace Fenholt.Units;

/// <summary>The units that the scene defines, so that they are not created a second time from their records.</summary>
public sealed class UnitsPool
{
    readonly List<UnitObject> _units = [];

    public void AddUnit(UnitObject unit) => _units.Add(unit);
    public void RemoveUnit(UnitObject unit) => _units.Remove(unit);
    public bool isAlreadyExist(string id) => _units.Exists(unit => unit.unitID == id);
}
