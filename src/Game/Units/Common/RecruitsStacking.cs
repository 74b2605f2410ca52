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
/// length inward, the nearest first. Places may be empty while a saved group is rebuilt.
/// </summary>
public class RecruitsStacking : Component, IOrderedInitializable, IKeeper
{
    const float SpaceInBackRow = 2;
    const int FrontPlaces = 1;

    /// <summary>Outward from the group's point, on the right side.</summary>
    public Vector3 stackOffset;
    public Vector3 offsetBetweenFrontRecruits;

    /// <summary>Awake while the line stands.</summary>
    public Collider? stackingTrackCollider;

    public readonly SceneEvent onDefenceLineMoved = [];

    readonly List<UnitObject?> _frontRecruits = [];
    readonly List<UnitObject?> _backRecruits = [];
    string _attachTargetId = "";
    GameManager _gameManager = null!;

    // Whoever steps out to fight binds it anew, several times a second in a crowd.
    Action<UnitObject?> TurnOutward => field ??= RotateAgainstTownHall;

    public event Action<UnitObject>? OnRecruitAdded;

    /// <summary>What members remember as their group: the line, or the building that it stands by.</summary>
    public string attach_target_id => _attachTargetId;
    public IReadOnlyList<UnitObject?> frontRecruits => _frontRecruits;
    public IReadOnlyList<UnitObject?> backRecruits => _backRecruits;
    public int RecruitsCount => _frontRecruits.Count + _backRecruits.Count;
    public bool defenceLineIsAlive { get; private set; }
    public InitOrder initOrder => InitOrder.RecruitmentSystems;

    bool IsOnTheLeft => Position.X < _gameManager.townHallDefLine.Position.X;
    int Outward => IsOnTheLeft ? -1 : 1;

    [Inject]
    public void Cosntruct(GlobalInitSystems initSys, GameManager gameManager)
    {
        _gameManager = gameManager;
        initSys.order.AddToInitOrder(this);
    }

    public void PerformInit(LevelStart start)
    {
        _frontRecruits.RemoveAll(static unit => !unit.Alive());
        _backRecruits.RemoveAll(static unit => !unit.Alive());
        Sort();
    }

    public void TryAddToFront(UnitObject rec, StackingPosition whereToStack, bool doSort)
    {
        if (Contains(rec))
        {
            if (doSort) Sort(rec);
            return;
        }
        if (_frontRecruits.Count >= FrontPlaces) return;
        rec.BelongTo(this);
        // The place nearest to the group is the back of this row, and the front of the other one.
        Insert(rec, _frontRecruits, nearest: whereToStack == StackingPosition.Back);
        if (doSort)
        {
            rec.Movement.OnReachedDestinationRec.AddListener(RotateAgainstTownHall);
            Sort(rec);
        }
        TellJoined(rec);
    }

    public void TryAddToBack(UnitObject rec, StackingPosition whereToStack, bool doSort)
    {
        if (Contains(rec))
        {
            if (!doSort) return;
            TurnOnArrival(rec, RotateTowardsThis);
            Sort(rec);
            return;
        }
        rec.BelongTo(this);
        Insert(rec, _backRecruits, nearest: whereToStack == StackingPosition.Front);
        if (doSort)
        {
            TurnOnArrival(rec, RotateTowardsThis);
            Sort();
        }
        TellJoined(rec);
    }

    /// <summary>Puts a saved member back: 1 is the place in front, -1 the first behind the group's point.</summary>
    public void AddByNum(UnitObject rec, int position)
    {
        rec.BelongTo(this);
        if (position == 0) return;
        var row = position > 0 ? _frontRecruits : _backRecruits;
        var index = Math.Abs(position) - 1;
        while (row.Count <= index) row.Add(null);
        if (row[index] is null) row[index] = rec;
        else row.Add(rec);
    }

    /// <summary>Work that the unit has been given is kept.</summary>
    public void RemoveRecruit(UnitObject rec)
    {
        if (rec.Keeper == this) rec.BelongTo(null);
    }

    public void LetGo(UnitObject pig) => GiveUpPlace(pig);

    /// <summary>For one who steps out to fight: it belongs to the group but holds no place.</summary>
    public void StackBehindFront(UnitObject recruit)
    {
        recruit.BelongTo(this);
        recruit.ClearWorkZone();
        GiveUpPlace(recruit);
        recruit.SetDestination(Position + Outward * stackOffset);
        TurnOnArrival(recruit, TurnOutward);
    }

    public void Sort()
    {
        for (var i = 0; i < _frontRecruits.Count; i++) Send(_frontRecruits[i], FrontPlace(i));
        for (var i = 0; i < _backRecruits.Count; i++) Send(_backRecruits[i], BackPlace(i));
    }

    /// <summary>The line has fallen.</summary>
    public void RemoveAllAndRetreat(DefenceLine? previousDefenceLine)
    {
        UnitObject?[] everybody = [.. _frontRecruits, .. _backRecruits];
        _frontRecruits.Clear();
        _backRecruits.Clear();
        foreach (var unit in everybody)
        {
            if (!unit.Alive()) continue;
            unit.BelongTo(null);
            unit.ClearWorkZone();
            unit.Retreat();
        }
    }

    /// <summary>Everybody runs, and keeps his place.</summary>
    public void Retreat()
    {
        foreach (var unit in (UnitObject?[])[.. _frontRecruits, .. _backRecruits])
            if (unit.Alive())
                unit.Retreat();
    }

    public bool Contains(UnitObject recruit) => _frontRecruits.Contains(recruit) || _backRecruits.Contains(recruit);

    public void SetAttachTargetId(string id)
    {
        if (_attachTargetId.Length > 0) Log.Info("Trying to change attach target id");
        _attachTargetId = id;
    }

    public void SetDefenceLineAlive(bool isAlive) => defenceLineIsAlive = isAlive;
    public void DefenceLineIsMoved() => onDefenceLineMoved.Invoke();
    public void ActivateDetection() => stackingTrackCollider?.Enabled = true;
    public void DeactivateDetection() => stackingTrackCollider?.Enabled = false;

    public void RotateTowardsThis(UnitObject? rec) => rec?.Movement.RotateTowards(Position);
    public void RotateAgainstThis(UnitObject? rec) => rec?.Movement.RotateAgainst(Position);
    public void RotateAgainstTownHall(UnitObject? rec) => rec?.Movement.RotateAgainst(_gameManager.townHallDefLine.Position);

    Vector3 FrontPlace(int index) => Position + Outward * (stackOffset + (index + 1) * offsetBetweenFrontRecruits);
    Vector3 BackPlace(int index) => Position with { X = Position.X - Outward * SpaceInBackRow * (index + 1) };

    void Sort(UnitObject rec)
    {
        if (_frontRecruits.IndexOf(rec) is >= 0 and var front) rec.SetDestination(FrontPlace(front));
        else if (_backRecruits.IndexOf(rec) is >= 0 and var back) rec.SetDestination(BackPlace(back));
    }

    void Send(UnitObject? rec, Vector3 place)
    {
        if (!rec.Alive()) return;
        rec.SetDestination(place);
        var movement = rec.Movement;
        var isLeft = Position.X < (_gameManager.MainTownHall ?? (Component)_gameManager.townHallDefLine).Position.X;
        movement.OnReachedDestinationOneShot -= movement.TurnLeft;
        movement.OnReachedDestinationOneShot -= movement.TurnRight;
        movement.OnReachedDestinationOneShot += isLeft ? movement.TurnLeft : movement.TurnRight;
    }

    void Insert(UnitObject rec, List<UnitObject?> row, bool nearest)
    {
        if (!nearest)
        {
            row.Add(rec);
            return;
        }
        row.Insert(0, rec);
        for (var i = 1; i < row.Count; i++)
            if (row[i]?.stateData is { } record)
                record.group_attachment.position = SavedPosition(row, i);
    }

    int SavedPosition(List<UnitObject?> row, int index) => row == _frontRecruits ? index + 1 : -(index + 1);

    void GiveUpPlace(UnitObject rec)
    {
        if (!_frontRecruits.Remove(rec)) _backRecruits.Remove(rec);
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
        if (rec.stateData is not { } record)
        {
            Log.Error($"No state data object in unit. AttachUnitToRecruitmentSys of  \"{_attachTargetId}\" failed");
            return;
        }
        var front = _frontRecruits.IndexOf(rec);
        record.group_attachment.attachment_type = DataStrings.Units.Group.AttachmentTypes.defenceLine;
        record.group_attachment.position = front >= 0 ? SavedPosition(_frontRecruits, front) : SavedPosition(_backRecruits, _backRecruits.IndexOf(rec));
        record.group_attachment.attach_target_id = _attachTargetId;
    }

    void DettachUnitFromRecruitmentSys(UnitObject rec)
    {
        if (rec.stateData is { } record) record.group_attachment.Remove();
        else Log.Error($"No state data object in unit. DettachUnitFromRecruitmentSys of  \"{_attachTargetId}\" failed");
    }
}
