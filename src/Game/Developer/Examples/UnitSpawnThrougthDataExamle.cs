namespace Fenholt.Developer;

/// <summary>Adds pigs to the saved data. They appear in the next level.</summary>
public sealed class UnitSpawnThrougthDataExamle : DataExample
{
    public string map_id = "map-1";

    [ButtonMethod("Save a new woodcutter")]
    public void SpawnWoodCutter() => Spawn("woodcutter");

    [ButtonMethod("Save a new archer")]
    public void SpawnArcher() => Spawn("archer");

    void Spawn(string type) => Data.GetMapData(map_id)!.units.initNewUnitStateData(type, 0, invokeRecruitChange: true);
}
