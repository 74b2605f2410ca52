namespace Fenholt.Units;

/// <summary>
/// The hero's squad in two rows that walk and turn with him, the nearest first. Places may be empty while
/// a saved squad is rebuilt.
/// </summary>
public sealed class RecruitmentSystem : Component, IOrderedInitializable, IHears<SaveStateEvent>, IKeeper
{
    const float SEC = 0.1f;
    const float TimeToTakePlace = 0.1f;
    const int LanternEvery = 3;

    /// <summary>A wall and the line behind it are one place; a wall and the tower beside it are two.</summary>
    const float SamePlace = 2.5f;

    public string HeroId = "warrior";
    public Movement playerMovement = null!;
    public int backCapacity;
    public int frontCapacity;
    public float space;

    /// <summary>Places ahead that a member goes when there is no work for it.</summary>
    public float orderRange;
    public float reloadingFadeTime;

    /// <summary>Where work zones are found.</summary>
    public SpotRange systemSpot = null!;

    readonly List<Transform> _frontPoints = [];
    readonly List<Transform> _backPoints = [];
    BoxCollider _colliderArea = null!;
    Routine? _recruiting;
    readonly List<UnitObject> _builders = [];
    bool _canAddRecruits, _hasCompany;
    UnitObject? _hearer;
    bool _hasJoinedScene;

    public event Action<UnitObject>? OnRecruitSquaded;
    public event Action<UnitObject>? OnRecruitReleased;

    /// <summary>A call is over, and one of those who heard it; none when nobody did.</summary>
    public event Action<UnitObject?>? OnCallEnded;

    /// <summary>Nobody is with the hero who could obey.</summary>
    public event Action? OnOrderInVain;

    public List<UnitObject?> frontRecruits { get; } = [];
    public List<UnitObject?> backRecruits { get; } = [];
    public IReadOnlyList<UnitObject?> FrontRecruits => frontRecruits;
    public IReadOnlyList<UnitObject?> BackRecruits => backRecruits;
    public SpotRange SystemSpot => systemSpot;
    public Movement PlayerMovement => playerMovement;
    public InitOrder initOrder => InitOrder.RecruitmentSystems;

    bool IsBelow => playerMovement.Position.Y != GameManager.groundLevel;

    [Inject]
    public void Cosntruct(GlobalInitSystems initSys, GameEventBus eventBus)
    {
        initSys.order.AddToInitOrder(this);
        eventBus.Register(this);
    }

    protected override void OnCreated()
    {
        for (var i = 1; i <= backCapacity; i++) _backPoints.Add(AddPlace($"BackPoint{i}", -space * i));
        for (var i = 1; i <= frontCapacity; i++) _frontPoints.Add(AddPlace($"FrontPoint{i}", space * i));
        _colliderArea = Require<BoxCollider>();
        _colliderArea.Enabled = false;
    }

    protected override void OnEnabled() => DayNightCycle.OnPhaseChanged += Sort;
    protected override void OnDisabled() => DayNightCycle.OnPhaseChanged -= Sort;
    protected override void OnFirstRun() => ResquadUnits();

    protected override void OnTriggerEnter(Collider other)
    {
        if (!_canAddRecruits) return;
        if (other.TryGet<UnitObject_Inactive>(out var newcomer))
        {
            _hearer ??= newcomer.Recruit;
            newcomer.ActivateUnit();
            _hasCompany = true;
            return;
        }
        // A post is left by its own key: who stands on a wall would only seem to come.
        if (!other.TryGet<UnitObject>(out var unit) || unit.OnBase) return;
        _hearer ??= unit;
        if (unit.Occupied) return;
        if (unit.WorkZone is IBuildZone or BaseRepairZone) _builders.Add(unit);
        else Welcome(unit);
    }

    public void PerformInit(LevelStart start)
    {
        ResquadUnits();
        CloseGaps(frontRecruits, frontCapacity);
        CloseGaps(backRecruits, backCapacity);
        Sort();
    }

    /// <summary>For a moment, all units around the hero join him. Whoever builds or repairs does so only when there is nobody else.</summary>
    public void RecruitSquad()
    {
        _recruiting?.Stop();
        _recruiting = StartRoutine(OpenForRecruits());
    }

    /// <summary>One member goes to the most important work of the place that is nearest to the hero; without any, one goes ahead.</summary>
    public void GiveOrder()
    {
        if (systemSpot.GetAll<InteractionZone>(out var zones))
            foreach (var zone in InOrder(zones))
                if ((FindWorker(backRecruits, zone) ?? FindWorker(frontRecruits, zone)) is { } worker)
                {
                    Send(worker, zone.Position);
                    return;
                }
        if ((backRecruits.FirstOrDefault() ?? frontRecruits.FirstOrDefault()) is { } first)
            Send(first, Position + new Vector3(space * orderRange * Transform.Scale.X, 0, 0));
        else OnOrderInVain?.Invoke();
    }

    /// <summary>Everybody behind the hero steps back by one place, and the last comes to the front.</summary>
    public void ChangeOrder()
    {
        if (backRecruits.Count == 0) return;
        var last = backRecruits[^1];
        backRecruits.RemoveAt(backRecruits.Count - 1);
        backRecruits.Insert(0, last);
        SendToPlaces(backRecruits, _backPoints);
        CheckForLanterns();
    }

    /// <summary>Where its trade belongs: before the hero or behind him.</summary>
    public void TryAdd(UnitObject rec)
    {
        if (rec.FrontPlace is { } place) TryAddToFront(rec, place);
        else TryAddToBack(rec);
    }

    public void TryAddToBack(UnitObject rec)
    {
        if (backRecruits.Contains(rec) || backRecruits.Count >= backCapacity) return;
        Join(rec, RotateRecruitTowardsThis);
        backRecruits.Add(rec);
        Sort();
        OnRecruitSquaded?.Invoke(rec);
    }

    public void TryAddToFront(UnitObject rec, StackingPosition whereToStack)
    {
        if (frontRecruits.Contains(rec) || frontRecruits.Count >= frontCapacity) return;
        Join(rec, RotateRecruitAgainstThis);
        frontRecruits.Insert(whereToStack == StackingPosition.Back ? 0 : frontRecruits.Count, rec);
        Sort();
    }

    /// <summary>Puts a saved member back: 1 is the first place before the hero, -1 the first behind him.</summary>
    public void AddByNum(UnitObject rec, int position)
    {
        ResquadUnits();
        Join(rec, RotateRecruitAgainstThis);
        if (position == 0) return;
        var row = position > 0 ? frontRecruits : backRecruits;
        var index = Math.Abs(position) - 1;
        while (row.Count <= index) row.Add(null);
        if (row[index] is null) row[index] = rec;
        else row.Add(rec);
    }

    /// <summary>To where its trade belongs now. Whoever would find no place there keeps his own.</summary>
    public void ChangeRow(UnitObject rec)
    {
        var (row, capacity) = rec.FrontPlace is null ? (backRecruits, backCapacity) : (frontRecruits, frontCapacity);
        if (rec.Keeper != this || row.Contains(rec) || row.Count >= capacity) return;
        Release(rec);
        TryAdd(rec);
    }

    public void Release(UnitObject rec)
    {
        if (rec.Keeper == this) rec.BelongTo(null);
    }

    public void LetGo(UnitObject rec)
    {
        var movement = rec.Movement;
        movement.OnReachedDestinationRec.RemoveListener(RotateRecruitTowardsThis);
        movement.OnReachedDestinationRec.RemoveListener(RotateRecruitAgainstThis);
        movement.OnReachedDestination.AddListener(Arrive);
        rec.stateData?.group_attachment.Remove();
        if (!backRecruits.Remove(rec)) frontRecruits.Remove(rec);
        rec.HideLantern();
        movement.SetValuesToDefault();
        Sort();
        rec.DefaultVisibility();
        rec.OnReleased?.Invoke();
        OnRecruitReleased?.Invoke(rec);

        // Whoever stands there already must have the time to find himself a place.
        void Arrive()
        {
            movement.OnReachedDestination.RemoveListener(Arrive);
            var work = rec.WorkZone;
            Delay(TimeToTakePlace, () =>
            {
                if (rec.Alive() && !rec.Occupied && rec.WorkZone == work) EndErrand(rec);
            });
        }
    }

    public void Sort()
    {
        SendToPlaces(frontRecruits, _frontPoints);
        SendToPlaces(backRecruits, _backPoints);
        CheckForLanterns();
    }

    /// <summary>Lets the members come through a door one after another.</summary>
    public void ReloadSquad(Vector3 exitPos) => StartRoutine(ComeThrough(exitPos));

    public void OnEvent(SaveStateEvent message)
    {
        Save(frontRecruits, side: 1);
        Save(backRecruits, side: -1);
    }

    Transform AddPlace(string name, float way)
    {
        var place = new SceneObject(name);
        place.Transform.SetParent(Transform, keepWorldPose: false);
        place.Transform.Position = new Vector3(Position.X + way, 0, 0);
        return place.Transform;
    }

    // Members whom the scene puts here join like all others, but before the saved ones come.
    void ResquadUnits()
    {
        if (_hasJoinedScene) return;
        _hasJoinedScene = true;
        UnitObject[] members = [.. backRecruits.OfType<UnitObject>()];
        backRecruits.Clear();
        foreach (var unit in members) TryAddToBack(unit);
    }

    void CloseGaps(List<UnitObject?> row, int capacity)
    {
        row.RemoveAll(static unit => !unit.Alive());
        while (row.Count > capacity) Release(row[^1]!);
    }

    void Welcome(UnitObject unit)
    {
        if (backRecruits.Count < backCapacity) TryAdd(unit);
        _hasCompany |= unit.Occupied;
    }

    void Join(UnitObject rec, Action<UnitObject?> turnOnArrival)
    {
        rec.OnSquaded?.Invoke(rec);
        rec.BelongTo(this);
        rec.ClearWorkZone();
        rec.Movement.OnReachedDestination.RemoveAllListeners();
        rec.Movement.OnReachedDestinationRec.RemoveAllListeners();
        rec.Movement.OnReachedDestinationRec.AddListener(turnOnArrival);
        if (rec.InDungeon != IsBelow) BringHere(rec);
        rec.Movement.InheritSpeedFrom(playerMovement);
        if (rec.hint is { } hint) hint.Enabled = false;
        rec.IncreaseVisibilityofUnit();
    }

    // The hero may have gone through a door while it fought for him.
    void BringHere(UnitObject rec)
    {
        rec.InDungeon = IsBelow;
        rec.Movement.SetYOffset(playerMovement.YOffset);
        rec.Movement.SetBounds(playerMovement.minX, playerMovement.maxX);
        rec.Movement.Position = playerMovement.Position with { Z = 0 };
    }

    static void EndErrand(UnitObject rec)
    {
        if (rec.hint is { } hint) hint.Enabled = true;
        // Whoever found no place to work there is free again.
        if (rec.WaitForOrder) rec.ClearWorkZone();
    }

    /// <summary>Place by place: the player means what he stands at.</summary>
    IEnumerable<InteractionZone> InOrder(List<InteractionZone> zones)
    {
        var left = zones.OrderBy(zone => MathF.Abs(zone.Position.X - Position.X)).ToList();
        while (left.Count > 0)
        {
            var place = left[0].Position.X;
            var here = left.FindAll(zone => MathF.Abs(zone.Position.X - place) <= SamePlace);
            foreach (var zone in here.OrderByDescending(static zone => zone.interactionPriority)) yield return zone;
            left.RemoveAll(here.Contains);
        }
    }

    static UnitObject? FindWorker(List<UnitObject?> row, InteractionZone zone)
    {
        foreach (var unit in row)
            if (unit.Alive() && zone.Interact(unit))
                return unit;
        return null;
    }

    void Send(UnitObject unit, Vector3 target)
    {
        unit.HideLantern();
        // A pig without a trade has taken its place behind the wall at the word.
        if (unit.Keeper == this) unit.SetDestination(target);
        Release(unit);
    }

    static void SendToPlaces(List<UnitObject?> row, List<Transform> places)
    {
        for (var i = 0; i < row.Count && i < places.Count; i++)
        {
            if (!row[i].Alive()) continue;
            row[i]!.SetDestination(places[i]);
            row[i]!.Movement.SetDefaultZ();
        }
    }

    void CheckForLanterns()
    {
        for (var i = 0; i < backRecruits.Count; i++)
        {
            if ((i + 1) % LanternEvery == 0) backRecruits[i]?.EquipLantern();
            else backRecruits[i]?.HideLantern();
        }
    }

    void RotateRecruitTowardsThis(UnitObject? rec) => rec?.Movement.RotateTowards(Position, rec.freezeRotation);
    void RotateRecruitAgainstThis(UnitObject? rec) => rec?.Movement.RotateAgainst(Position, rec.freezeRotation);

    void Save(List<UnitObject?> row, int side)
    {
        for (var i = 0; i < row.Count; i++)
        {
            if (row[i]?.stateData?.group_attachment is not { } attachment) continue;
            attachment.attachment_type = DataStrings.Units.Group.AttachmentTypes.heroGroup;
            attachment.position = side * (i + 1);
            attachment.attach_target_id = HeroId;
        }
    }

    IEnumerator<Wait> OpenForRecruits()
    {
        (_canAddRecruits, _hasCompany, _hearer) = (true, false, null);
        _builders.Clear();
        // The call before may still be heard.
        _colliderArea.Enabled = false;
        yield return Wait.NextFrame;
        _colliderArea.Enabled = true;
        yield return Wait.Seconds(SEC);
        _colliderArea.Enabled = false;
        _canAddRecruits = false;
        if (!_hasCompany)
            foreach (var unit in _builders)
                if (unit.Alive())
                    Welcome(unit);
        OnCallEnded?.Invoke(_hearer);
    }

    IEnumerator<Wait> ComeThrough(Vector3 exit)
    {
        foreach (var unit in backRecruits.Concat(frontRecruits).ToArray())
        {
            if (!unit.Alive()) continue;
            unit.Movement.Position = exit;
            unit.Movement.SetDefaultZ();
            yield return Wait.Seconds(reloadingFadeTime);
        }
        CheckForLanterns();
    }
}
