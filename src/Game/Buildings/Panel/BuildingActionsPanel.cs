namespace Fenholt.Buildings;

/// <summary>The row above a building: what the player can do there now, and how long it takes. It is shown while the hero is near.</summary>
public sealed class BuildingActionsPanel : Component
{
    public required Building building;

    /// <summary>The name of the building, and what it is used for.</summary>
    public Phrase buildingName = Phrase.Empty, purpose = Phrase.Empty;

    public BuildingActButManager mainGroup = new();
    public BuildingActButManager upgradeInProcessGroup = new();
    public BuildingActButManager repairInProcessGroup = new();
    public BuildingActButManager buildBuildingGroup = new();
    public BuildingActButManager restoreDestroyedBuildingGroup = new();
    public BuildingActButManager reconstructionInProcessBuildingGroup = new();
    public required ActivateUponGetCloseModule dynamicAppear;

    /// <summary>Heights above the ground. Over an empty plot the panel hangs directly above the hero.</summary>
    public float height, heightOverPlot;

    /// <summary>The group for the current state of the building.</summary>
    public BuildingActButManager? currentWindow { get; private set; }

    BuildingActButManager[] Groups =>
        [buildBuildingGroup, mainGroup, upgradeInProcessGroup, repairInProcessGroup, restoreDestroyedBuildingGroup, reconstructionInProcessBuildingGroup];

    public void Init()
    {
        foreach (var group in Groups) group.Init(building);
        building.onStateChanged.AddListener(StateChanged);
        foreach (var group in Groups) group.TurnOff(permanent: true);
        UpdateActiveWindowByState(building.state, permanent: true);

        dynamicAppear.Init(World.Drawing.Camera, Transform);
        dynamicAppear.performNeedToActivateChecks();
        if (dynamicAppear.activated) currentWindow?.TurnOn(permanent: true);
        dynamicAppear.onActivate.AddListener(TurnOnCurrentWindow);
        dynamicAppear.onDeactivate.AddListener(TurnOffCurrentWindow);
    }

    public void StateChanged(Building.State state) => UpdateActiveWindowByState(state, permanent: false);

    public void TurnOnCurrentWindow()
    {
        if (currentWindow is { on: false } group) group.TurnOn(permanent: false);
    }

    public void TurnOffCurrentWindow()
    {
        if (currentWindow is { on: true } group) group.TurnOff(permanent: false);
    }

    /// <summary>For tests of the damage looks.</summary>
    public void DealTenPercentDamageToBuilding() => building.DealTenPercentDamage();

    void UpdateActiveWindowByState(Building.State state, bool permanent)
    {
        var group = state switch
        {
            Building.State.Idle => mainGroup,
            Building.State.Repearing => repairInProcessGroup,
            Building.State.InReconstruction => reconstructionInProcessBuildingGroup,
            Building.State.InConstruction => upgradeInProcessGroup,
            Building.State.NotConstructed => buildBuildingGroup,
            Building.State.Destroyed => restoreDestroyedBuildingGroup,
            _ => null,
        };
        if (group is not null && group == currentWindow) return;
        // Hidden at once, because the next group appears in the same place and both would be unreadable.
        currentWindow?.TurnOff(permanent: true);
        currentWindow = group;
        Transform.LocalPosition = Transform.LocalPosition with { Y = state == Building.State.NotConstructed ? heightOverPlot : height };
        if (group is null) Log.Error($"State \"{state}\" is not implemented in BuildingActionsPanel");
        else if (dynamicAppear.activated) group.TurnOn(permanent);
    }
}
