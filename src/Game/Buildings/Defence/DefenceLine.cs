namespace Fenholt.Buildings;

/// <summary>
/// The defence of one side. Its group stands at the first of the line's buildings that still stands, and flees when the last one has fallen. A line
/// without buildings, as beside the town hall, always holds.
/// </summary>
public class DefenceLine : Component, IOrderedInitializable
{
    public string defenceLineID { get; set; } = "";

    /// <summary>The building furthest from the town hall comes first.</summary>
    public List<Building> BasesInLine { get; set; } = [];

    /// <summary>On the same object, which moves from wall to wall.</summary>
    public RecruitsStacking? stacking { get; set; }

    GameManager _gameManager = null!;
    BoxCollider? _defenceLineCollider;
    Building? _previousBuildingPos;

    /// <summary>Whether the line still stands.</summary>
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

    /// <summary>Called after one of the line's buildings has changed.</summary>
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
