namespace Fenholt.Buildings;

/// <summary>
/// The defenders of one side. They gather at the outermost standing building of the line, and flee when the last one falls.
/// A line without buildings, as beside the town hall, is always active.
/// </summary>
public class DefenceLine : Component, IOrderedInitializable
{
    public string defenceLineID { get; set; } = "";

    /// <summary>Ordered from the outermost to the innermost.</summary>
    public List<Building> BasesInLine { get; set; } = [];

    /// <summary>Moves from building to building together with this object.</summary>
    public RecruitsStacking? stacking { get; set; }

    GameManager _gameManager = null!;
    BoxCollider? _defenceLineCollider;
    Building? _previousBuildingPos;

    /// <summary>The line is registered with the game manager.</summary>
    public bool isActive { get; internal set; }
    public InitOrder initOrder => InitOrder.DefenceLines;

    [Inject]
    public void Construct(GameManager gameManager, GlobalInitSystems globalInit)
    {
        _gameManager = gameManager;
        globalInit.order.AddToInitOrder(this);
    }

    public void PerformInit(LevelStart start)
    {
        _defenceLineCollider = Get<BoxCollider>();
        foreach (var building in BasesInLine)
        {
            building.onStateChanged.AddListener(SomeOfBuildingsStateChanged);
            if (isActive || !IsBuildingDefendable(building.state)) continue;
            MoveDefenceLineAtBuilding(building);
            ActivateDefenceLine();
        }
        stacking?.SetAttachTargetId(defenceLineID);
        if (BasesInLine.Count == 0) stacking?.SetDefenceLineAlive(true);
        // Pigs must not gather at a wall that fell on an earlier day.
        else if (!isActive) stacking?.DeactivateDetection();
    }

    public void MoveDefenceLineAtBuilding(Building building)
    {
        if (building == _previousBuildingPos) return;
        var side = _defenceLineCollider is { Center.X: < 0 } ? -1 : 1;
        var group = stacking!;
        group.Position = building.Position + side * building.defenceLineOffset;

        var fallsForward = _previousBuildingPos is { } before
            && BasesInLine.IndexOf(building) < BasesInLine.IndexOf(before);
        if (fallsForward) group.Retreat();
        else group.Sort();
        group.Retreat();
        group.DefenceLineIsMoved();
        _previousBuildingPos = building;
    }

    /// <summary>Called after a building of the line has changed its state.</summary>
    public void SomeOfBuildingsStateChanged(Building.State state)
    {
        if (!isActive && IsBuildingDefendable(state)) ActivateDefenceLine();
        if (BasesInLine.Find(static building => IsBuildingDefendable(building.state)) is { } outermost)
            MoveDefenceLineAtBuilding(outermost);
        else if (isActive) DeactivateDefenceLine();
    }

    public void ActivateDefenceLine()
    {
        _gameManager.AddDefenceLine(this);
        stacking?.SetDefenceLineAlive(true);
        stacking?.ActivateDetection();
        isActive = true;
    }

    public void DeactivateDefenceLine()
    {
        _gameManager.RemoveDefenceLine(this);
        var retreat = _gameManager.getRetreatDefenceLineFrom(this);
        stacking?.SetDefenceLineAlive(false);
        stacking?.DeactivateDetection();
        stacking?.RemoveAllAndRetreat(retreat);
        isActive = false;
    }

    public static bool IsBuildingDefendable(Building.State state) => state.Stands();
}
