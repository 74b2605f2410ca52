namespace Fenholt.Units;

public enum StackingPosition { Front, Back }

/// <summary>A unit that can stand in the group of a defence line.</summary>
public interface IDefence
{
    RecruitsStacking? Stacking { get; }
    void DefenceWalls();
}

/// <summary>
/// The group that holds one defence line: one place outward from the group's point, and a row of any
/// length inward. Members that step out to fight still belong to it.
/// </summary>
public class RecruitsStacking : Component, IOrderedInitializable, IKeeper
{
    const float SpaceInBackRow = 2;

    /// <summary>For the right side. It is mirrored on the left.</summary>
    public Vector3 stackOffset;
    public Vector3 offsetBetweenFrontRecruits;

    /// <summary>Enabled while the line stands.</summary>
    public Collider? stackingTrackCollider;

    public readonly SceneEvent onDefenceLineMoved = [];

    readonly List<UnitObject> _fighters = [];
    GameManager _gameManager = null!;

    // Cached, because a crowd binds them several times a second.
    Action<UnitObject?> TurnOutward => field ??= RotateAgainstTownHall;
    Action<UnitObject?> TurnInward => field ??= RotateTowardsThis;

    public event Action<UnitObject>? OnRecruitAdded;

    /// <summary>Saved in the members' records: the id of the line.</summary>
    public string attach_target_id { get; private set; } = "";
    public Row frontRecruits { get; } = new(side: 1) { places = 1 };
    public Row backRecruits { get; } = new(side: -1);
    public int RecruitsCount => frontRecruits.Count + backRecruits.Count;

    /// <summary>Members that fight in front of the line and hold no place in the rows.</summary>
    internal IReadOnlyList<UnitObject> fighters => _fighters;
    public bool defenceLineIsAlive { get; private set; }
    public InitOrder initOrder => InitOrder.RecruitmentSystems;

    bool IsOnTheLeft => Position.X < _gameManager.TownHallDefLine.Position.X;
    int Outward => IsOnTheLeft ? -1 : 1;

    [Inject]
    public void Cosntruct(GlobalInitSystems initSys, GameManager gameManager)
    {
        _gameManager = gameManager;
        initSys.order.AddToInitOrder(this);
    }

    public void PerformInit(LevelStart start)
    {
        frontRecruits.CloseGaps();
        backRecruits.CloseGaps();
        Sort();
    }

    // The place nearest to the group's point is the back of the front row and the front of the back row.
    public void TryAddToFront(UnitObject rec, StackingPosition whereToStack, bool doSort) =>
        Join(rec, frontRecruits, nearest: whereToStack == StackingPosition.Back, TurnOutward, doSort);

    public void TryAddToBack(UnitObject rec, StackingPosition whereToStack, bool doSort) =>
        Join(rec, backRecruits, nearest: whereToStack == StackingPosition.Front, TurnInward, doSort);

    /// <summary>Puts a saved member back: 1 is the place in front, -1 the first behind the group's point.</summary>
    public void AddByNum(UnitObject rec, int position)
    {
        rec.BelongTo(this);
        if (position != 0) (position > 0 ? frontRecruits : backRecruits).PutBack(rec, position);
    }

    /// <summary>Removes a member, which keeps its work zone.</summary>
    public void RemoveRecruit(UnitObject rec)
    {
        if (rec.Keeper == this) rec.BelongTo(null);
    }

    public void LetGo(UnitObject pig) => GiveUpPlace(pig);

    /// <summary>Called when a unit steps out to fight in front of the line. It belongs to the group, but its place in the row becomes free.</summary>
    public void StackBehindFront(UnitObject recruit)
    {
        recruit.BelongTo(this);
        recruit.ClearWorkZone();
        GiveUpPlace(recruit);
        _fighters.Add(recruit);
        backRecruits.Save(DataStrings.Units.Group.AttachmentTypes.defenceLine, attach_target_id, _fighters);
        recruit.SetDestination(Position + Outward * stackOffset);
        TurnOnArrival(recruit, TurnOutward);
    }

    public void Sort()
    {
        for (var i = 0; i < frontRecruits.Count; i++) Send(frontRecruits[i], FrontPlace(i));
        for (var i = 0; i < backRecruits.Count; i++) Send(backRecruits[i], BackPlace(i));
    }

    /// <summary>Called when the line has fallen: all members leave the group and flee.</summary>
    public void RemoveAllAndRetreat(DefenceLine? previousDefenceLine)
    {
        UnitObject?[] members = [.. frontRecruits, .. backRecruits, .. _fighters];
        frontRecruits.Clear();
        backRecruits.Clear();
        foreach (var unit in members)
        {
            if (!unit.Alive()) continue;
            RemoveRecruit(unit);
            unit.ClearWorkZone();
            unit.Retreat();
        }
    }

    /// <summary>All members flee, but keep their places.</summary>
    public void Retreat()
    {
        foreach (var unit in (UnitObject?[])[.. frontRecruits, .. backRecruits])
            if (unit.Alive())
                unit.Retreat();
    }

    public bool Contains(UnitObject recruit) => frontRecruits.Contains(recruit) || backRecruits.Contains(recruit);

    public void SetAttachTargetId(string id)
    {
        if (attach_target_id.Length > 0) Log.Info("Trying to change attach target id");
        attach_target_id = id;
    }

    public void SetDefenceLineAlive(bool isAlive) => defenceLineIsAlive = isAlive;
    public void DefenceLineIsMoved() => onDefenceLineMoved.Invoke();
    public void ActivateDetection() => stackingTrackCollider?.Enabled = true;
    public void DeactivateDetection() => stackingTrackCollider?.Enabled = false;

    public void RotateTowardsThis(UnitObject? rec) => rec?.Movement.RotateTowards(Position);
    public void RotateAgainstThis(UnitObject? rec) => rec?.Movement.RotateAgainst(Position);
    public void RotateAgainstTownHall(UnitObject? rec) => rec?.Movement.RotateAgainst(_gameManager.TownHallDefLine.Position);

    Vector3 FrontPlace(int index) => Position + Outward * (stackOffset + (index + 1) * offsetBetweenFrontRecruits);
    Vector3 BackPlace(int index) => Position with { X = Position.X - Outward * SpaceInBackRow * (index + 1) };

    void Join(UnitObject rec, Row row, bool nearest, Action<UnitObject?> turnOnArrival, bool doSort)
    {
        var isNew = !Contains(rec);
        if (isNew)
        {
            if (row.IsFull) return;
            rec.BelongTo(this);
            _fighters.Remove(rec);
            row.Add(rec, nearest);
        }
        if (doSort)
        {
            TurnOnArrival(rec, turnOnArrival);
            Sort();
        }
        if (isNew) TellJoined(rec);
    }

    void Send(UnitObject? rec, Vector3 place)
    {
        if (!rec.Alive()) return;
        rec.SetDestination(place);
        var movement = rec.Movement;
        var isLeft = Position.X < (_gameManager.MainTownHall ?? (Component)_gameManager.TownHallDefLine).Position.X;
        movement.OnReachedDestinationOneShot -= movement.TurnLeft;
        movement.OnReachedDestinationOneShot -= movement.TurnRight;
        movement.OnReachedDestinationOneShot += isLeft ? movement.TurnLeft : movement.TurnRight;
    }

    void GiveUpPlace(UnitObject rec)
    {
        if (!frontRecruits.Remove(rec) && !backRecruits.Remove(rec)) _fighters.Remove(rec);
        rec.Movement.OnReachedDestination.RemoveAllListeners();
        rec.Movement.OnReachedDestinationRec.RemoveAllListeners();
        Sort();
        DettachUnitFromRecruitmentSys(rec);
    }

    void TellJoined(UnitObject rec)
    {
        AttachUnitToRecruitmentSys(rec);
        rec.OnDefendingWalls?.Invoke(rec);
        OnRecruitAdded?.Invoke(rec);
    }

    static void TurnOnArrival(UnitObject rec, Action<UnitObject?> turn)
    {
        rec.Movement.OnReachedDestinationRec.RemoveListener(turn);
        rec.Movement.OnReachedDestinationRec.AddListener(turn);
    }

    void AttachUnitToRecruitmentSys(UnitObject rec)
    {
        if (rec.stateData is null) Log.Error($"No state data object in unit. AttachUnitToRecruitmentSys of  \"{attach_target_id}\" failed");
        frontRecruits.Save(DataStrings.Units.Group.AttachmentTypes.defenceLine, attach_target_id);
        backRecruits.Save(DataStrings.Units.Group.AttachmentTypes.defenceLine, attach_target_id);
    }

    void DettachUnitFromRecruitmentSys(UnitObject rec)
    {
        if (rec.stateData is { } record) record.group_attachment.Remove();
        else Log.Error($"No state data object in unit. DettachUnitFromRecruitmentSys of  \"{attach_target_id}\" failed");
    }
}
