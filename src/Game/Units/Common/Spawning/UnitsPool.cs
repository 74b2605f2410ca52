namespace Fenholt.Units;

/// <summary>Units placed in the scene, which must not be created again.</summary>
public sealed class UnitsPool
{
    readonly List<UnitObject> _units = [];

    public void AddUnit(UnitObject unit) => _units.Add(unit);
    public void RemoveUnit(UnitObject unit) => _units.Remove(unit);
    public bool isAlreadyExist(string id) => _units.Exists(unit => unit.unitID == id);
}
