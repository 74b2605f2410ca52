namespace Fenholt.Buildings;

/// <summary>A wall, which tells when it begins or ceases to hold enemies back.</summary>
public sealed class BuildingBarricade : Building
{
    public readonly SceneEvent<bool> onBarricadeAwailabilityChange = [];

    public bool barricadeActive { get; private set; }

    /// <summary>It has been paid for, but nobody builds, and so it stops nobody.</summary>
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
