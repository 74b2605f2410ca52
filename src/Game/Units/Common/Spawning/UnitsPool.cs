namespace Fenholt.Units;

/// <summary>The units that stand in the scene from the start: nobody may create them a second time.</summary>
public sealed class UnitsPool
{
    readonly List<UnitObject> _units = [];

    public void AddUnit(UnitObject unit) => _units.Add(unit);
    public void RemoveUnit(UnitObject unit) => _units.Remove(unit);
    public bool isAlreadyExist(string id) => _units.Exists(unit => unit.unitID == id);
}
