/*
 * Turns a structure saved at level 0 into an idle level 1 with full hit points before the base
 * class receives the data. Higher levels pass unchanged; without a level 1 configuration, hit
 * points become 0.
 */
namespace Fenholt.Buildings;

/// <summary>A building that every settlement already has on its first day.</summary>
public sealed class Recycler : Building
{
    public override void InitLocalState(
        UserStructureDataAccessor structureData, StructureConfigDataAccessor structureConfig, string buildingID, string buildingTypeID)
    {
        if (structureData.level == 0)
            (structureData.level, structureData.status, structureData.hp) = (1, nameof(State.Idle), structureConfig.getLevelDataOfStructure(1)?.max_hp ?? 0);
        base.InitLocalState(structureData, structureConfig, buildingID, buildingTypeID);
    }
}
