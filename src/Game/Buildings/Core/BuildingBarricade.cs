namespace Fenholt.Buildings;

/// <summary>A wall, which reports when it starts or stops to hold enemies back.</summary>
public sealed class BuildingBarricade : Building
{
    public readonly SceneEvent<bool> onBarricadeAwailabilityChange = [];

    public bool barricadeActive { get; private set; }

    /// <summary>Whether it is paid but no builder works on it, so that it does not stop enemies.</summary>
    public bool IsForgotten => this is { state: State.InConstruction or State.InReconstruction, upgradesModule.buildZone.RecruitsOnSpot: 0 };

    public override void InitLocalState(
        UserStructureDataAccessor structureData, StructureConfigDataAccessor structureConfig, string buildingID, string buildingTypeID)
    {
        base.InitLocalState(structureData, structureConfig, buildingID, buildingTypeID);
        barricadeActive = state.Stands();
        onStateChanged.AddListener(UpdateAvailability);
    }

    void UpdateAvailability(State state)
    {
        if (state.Stands() == barricadeActive) return;
        barricadeActive = !barricadeActive;
        onBarricadeAwailabilityChange.InvokeEach(barricadeActive);
    }
}
