namespace Fenholt.Buildings;

/// <summary>The row over a building: what the player can do there now, and how long it takes. It shows while the camera is near.</summary>
public sealed class BuildingActionsPanel : Component
{
    public required Building building;

    /// <summary>What it is, and what it is good for.</summary>
    public Phrase buildingName = Phrase.Empty, purpose = Phrase.Empty;

    public BuildingActButManager mainGroup = new();
    public BuildingActButManager upgradeInProcessGroup = new();
    public BuildingActButManager repairInProcessGroup = new();
    public BuildingActButManager buildBuildingGroup = new();
    public BuildingActButManager restoreDestroyedBuildingGroup = new();
    public BuildingActButManager reconstructionInProcessBuildingGroup = new();
    public required ActivateUponGetCloseModule dynamicAppear;

    /// <summary>From the ground. Over an empty plot it hangs right above the hero.</summary>
    public float height, heightOverPlot;

    /// <summary>Of the building's present state.</summary>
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

    /// <summary>To test how a building breaks.</summary>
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
        // The next group stands in the same place, where nobody could read either of them.
        currentWindow?.TurnOff(permanent: true);
        currentWindow = group;
        Transform.LocalPosition = Transform.LocalPosition with { Y = state == Building.State.NotConstructed ? heightOverPlot : height };
        if (group is null) Log.Error($"State \"{state}\" is not implemented in BuildingActionsPanel");
        else if (dynamicAppear.activated) group.TurnOn(permanent);
    }
}
