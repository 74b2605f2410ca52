/*
 * Keeps buildings in a dictionary under their buildingID. Building.InitLocalState assigns that id,
 * so a building has to be initialized before it is added; otherwise RemoveBuildingFromRegister
 * would later look for a different key.
 */
namespace Fenholt.Buildings;

/// <summary>Buildings by their ids.</summary>
public sealed class BuildingsPool : Component
{
    public string map_id = "";
    public string set_id = "";

    readonly Dictionary<string, Building> _buildings = [];

    public IReadOnlyDictionary<string, Building> buildings => _buildings;

    [Inject]
    public void Construct(UserDataAccessService dataAcessService)
    {
    }

    /// <summary>An id that is known already is an error.</summary>
    public void AddExistingBuildingToRegister(Building building) => _buildings.Add(building.buildingID, building);

    public void AddNewBuildingToRegister(Building building, string buildingID) => throw new NotSupportedException("Buildings bring their own ids");
    /// <summary>
    /// An id that is not registered is ignored.
    /// </summary>
    public void RemoveBuildingFromRegister(Building building) => _buildings.Remove(building.buildingID);
}
