namespace Fenholt.Practice;

/// <summary>Buildings by their ids.</summary>
public sealed class BuildingsPool : Component
{
    readonly Dictionary<string, Building> _buildings = [];

    public IReadOnlyDictionary<string, Building> buildings => _buildings;

    /// <summary>Throws if the id is already registered.</summary>
    public void AddExistingBuildingToRegister(Building building) => _buildings.Add(building.buildingID, building);
    public void RemoveBuildingFromRegister(Building building) => _buildings.Remove(building.buildingID);
}
