namespace Fenholt.Units;

/// <summary>The hero's squad in two rows that walk and turn with him.</summary>
public sealed class RecruitmentSystem : Component, IOrderedInitializable, IHears<SaveStateEvent>, IKeeper
{
    const float SEC = 0.1f;
    const float TimeToTakePlace = 0.1f;
    const int LanternEvery = 3;

    public string HeroId = DataStrings.Hero.Warrior;
    public Movement PlayerMovement { get; set; } = null!;
    public float space;

    /// <summary>How many places ahead an order without work sends a member.</summary>
    public float orderRange;
    public float reloadingFadeTime;

    /// <summary>Finds the work zones for orders.</summary>
    public SpotRange SystemSpot { get; set; } = null!;

    readonly List<Transform> _frontPoints = [];
    readonly List<Transform> _backPoints = [];
    readonly HashSet<UnitObject> _called = [];
    readonly HashSet<UnitObject> _fighters = [];
    BoxCollider _colliderArea = null!;
    Routine? _recruiting;
    bool _canAddRecruits;
    bool _hasJoinedScene;

    public event Action<UnitObject>? OnRecruitSquaded;
    public event Action<UnitObject>? OnRecruitReleased;

    /// <summary>Raised after each call, with one of the pigs in range; null when there was none.</summary>
    public event Action<UnitObject?>? OnCallEnded;

    /// <summary>Raised when a call or an order fails, with the reason.</summary>
    public event Action<Refusal>? OnRefused;

    public Row FrontRecruits { get; } = new(side: 1);
    public Row BackRecruits { get; } = new(side: -1);
    public int frontCapacity { get => FrontRecruits.places; set => FrontRecruits.places = value; }
    public int backCapacity { get => BackRecruits.places; set => BackRecruits.places = value; }
    public InitOrder initOrder => InitOrder.RecruitmentSystems;

    /// <summary>The first member to get an order.</summary>
    public UnitObject? Next => BackRecruits.Count > 0 ? BackRecruits[0] : FrontRecruits.Count > 0 ? FrontRecruits[0] : null;

    bool IsBelow => PlayerMovement.Position.Y != GameManager.groundLevel;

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
        if (_canAddRecruits && other.TryGet<UnitObject>(out var unit)) _called.Add(unit);
    }

    public void PerformInit(LevelStart start)
    {
        ResquadUnits();
        CloseGaps(FrontRecruits);
        CloseGaps(BackRecruits);
        Sort();
    }

    /// <summary>All units around the hero join him while there is room, including builders.</summary>
    public void RecruitSquad()
    {
        _recruiting?.Stop();
        _recruiting = StartRoutine(OpenForRecruits());
    }

    /// <summary>
    /// Sends one member to the first zone in range that accepts one, by priority. Without such a zone, the first member goes ahead.
    /// </summary>
    public void GiveOrder()
    {
        if (Next is not { } first)
        {
            OnRefused?.Invoke(_fighters.Any(IsFighting) ? Refusal.Fighting : Refusal.Alone);
            return;
        }
        var isBuilderMissed = false;
        SystemSpot.GetAll<InteractionZone>(out var zones);
        foreach (var zone in zones.OrderByDescending(static zone => zone.interactionPriority).ThenBy(zone => MathF.Abs(zone.Position.X - Position.X)))
        {
            if (SendTo(zone)) return;
            if (isBuilderMissed || !zone.WantsBuilder || zone.RecruitsOnSpot > 0) continue;
            isBuilderMissed = true;
            OnRefused?.Invoke(Refusal.BuilderMissed);
        }
        if (zones.Count > 0 && !isBuilderMissed) OnRefused?.Invoke(Refusal.NoneFit);
        Send(first, Position + new Vector3(space * orderRange * Transform.Scale.X, 0, 0));
    }

    /// <returns>False: no member can work there.</returns>
    public bool SendTo(InteractionZone zone)
    {
        if (Next is null) OnRefused?.Invoke(Refusal.Alone);
        if ((FindWorker(BackRecruits, zone) ?? FindWorker(FrontRecruits, zone)) is not { } worker) return false;
        Send(worker, zone.Position);
        return true;
    }

    /// <summary>Moves the back row one place back, and its last member to the front.</summary>
    public void ChangeOrder()
    {
        if (BackRecruits.Count == 0) return;
        var last = BackRecruits[^1];
        BackRecruits.Remove(last);
        BackRecruits.Add(last, nearest: true);
        SendToPlaces(BackRecruits, _backPoints);
        CheckForLanterns();
    }

    /// <summary>Adds a pig to the row of its trade.</summary>
    public void TryAdd(UnitObject rec)
    {
        if (rec.FrontPlace is { } place) TryAddToFront(rec, place);
        else TryAddToBack(rec);
    }

    public void TryAddToBack(UnitObject rec)
    {
        if (BackRecruits.Contains(rec) || BackRecruits.IsFull) return;
        Join(rec, RotateRecruitTowardsThis);
        BackRecruits.Add(rec, nearest: false);
        Sort();
        OnRecruitSquaded?.Invoke(rec);
    }

    public void TryAddToFront(UnitObject rec, StackingPosition whereToStack)
    {
        if (FrontRecruits.Contains(rec) || FrontRecruits.IsFull) return;
        Join(rec, RotateRecruitAgainstThis);
        FrontRecruits.Add(rec, nearest: whereToStack == StackingPosition.Back);
        Sort();
    }

    /// <summary>Puts a saved member back: 1 is the first place before the hero, -1 the first behind him.</summary>
    public void AddByNum(UnitObject rec, int position)
    {
        ResquadUnits();
        Join(rec, RotateRecruitAgainstThis);
        if (position != 0) (position > 0 ? FrontRecruits : BackRecruits).PutBack(rec, position);
    }

    /// <summary>Moves a pig to its new trade's row, unless that row is full.</summary>
    public void ChangeRow(UnitObject rec)
    {
        var row = rec.FrontPlace is null ? BackRecruits : FrontRecruits;
        if (rec.Keeper != this || row.Contains(rec) || row.IsFull) return;
        Release(rec);
        TryAdd(rec);
    }

    public void Release(UnitObject rec)
    {
        if (rec.Keeper == this) rec.BelongTo(null);
    }

    /// <summary>Releases a member for a fight. It is still saved as a member.</summary>
    public void LetFight(UnitObject rec)
    {
        Release(rec);
        _fighters.Add(rec);
    }

    public void LetGo(UnitObject rec)
    {
        var movement = rec.Movement;
        movement.OnReachedDestinationRec.RemoveListener(RotateRecruitTowardsThis);
        movement.OnReachedDestinationRec.RemoveListener(RotateRecruitAgainstThis);
        movement.OnReachedDestination.AddListener(Arrive);
        rec.stateData?.group_attachment.Remove();
        if (!BackRecruits.Remove(rec)) FrontRecruits.Remove(rec);
        rec.HideLantern();
        movement.SetValuesToDefault();
        Sort();
        rec.DefaultVisibility();
        rec.OnReleased?.Invoke();
        OnRecruitReleased?.Invoke(rec);

        // A pig that is already there needs a moment to take its place.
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
        SendToPlaces(FrontRecruits, _frontPoints);
        SendToPlaces(BackRecruits, _backPoints);
        CheckForLanterns();
    }

    /// <summary>Brings the members through a door one by one.</summary>
    public void ReloadSquad(Vector3 exitPos) => StartRoutine(ComeThrough(exitPos));

    public void OnEvent(SaveStateEvent message)
    {
        // Fighters that have joined a wall since are no longer members.
        _fighters.RemoveWhere(static rec => !IsFighting(rec));
        Save(FrontRecruits, _fighters.Where(static rec => rec.FrontPlace is not null));
        Save(BackRecruits, _fighters.Where(static rec => rec.FrontPlace is null));

        void Save(Row row, IEnumerable<UnitObject> fighters) => row.Save(DataStrings.Units.Group.AttachmentTypes.heroGroup, HeroId, fighters);
    }

    static bool IsFighting(UnitObject rec) =>
        rec.Alive() && rec is { Keeper: null, CurrentRecruitStacking: null, stateManager.CurrentState: FightState };

    Transform AddPlace(string name, float way)
    {
        var place = new SceneObject(name);
        place.Transform.SetParent(Transform, keepWorldPose: false);
        place.Transform.Position = new Vector3(Position.X + way, 0, 0);
        return place.Transform;
    }

    // Members from the scene join before the saved ones.
    void ResquadUnits()
    {
        if (_hasJoinedScene) return;
        _hasJoinedScene = true;
        UnitObject[] members = [.. BackRecruits.OfType<UnitObject>()];
        BackRecruits.Clear();
        foreach (var unit in members) TryAddToBack(unit);
    }

    void CloseGaps(Row row)
    {
        row.CloseGaps();
        while (row.Count > row.places) Release(row[^1]!);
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
        rec.Movement.InheritSpeedFrom(PlayerMovement);
        if (rec.hint is { } hint) hint.Enabled = false;
        rec.IncreaseVisibilityofUnit();
    }

    // The hero may have gone through a door during the fight.
    void BringHere(UnitObject rec)
    {
        rec.InDungeon = IsBelow;
        rec.Movement.SetYOffset(PlayerMovement.YOffset);
        rec.Movement.SetBounds(PlayerMovement.minX, PlayerMovement.maxX);
        rec.Movement.Position = PlayerMovement.Position with { Z = 0 };
    }

    static void EndErrand(UnitObject rec)
    {
        if (rec.hint is { } hint) hint.Enabled = true;
        // The pig found no free place at the work zone.
        if (rec.WaitForOrder) rec.ClearWorkZone();
    }

    static UnitObject? FindWorker(Row row, InteractionZone zone)
    {
        foreach (var unit in row)
            if (unit.Alive() && zone.Interact(unit))
                return unit;
        return null;
    }

    void Send(UnitObject unit, Vector3 target)
    {
        unit.HideLantern();
        // A pig without a trade joins the wall as soon as the zone accepts it.
        if (unit.Keeper == this) unit.SetDestination(target);
        Release(unit);
    }

    static void SendToPlaces(Row row, List<Transform> places)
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
        for (var i = 0; i < BackRecruits.Count; i++)
        {
            if ((i + 1) % LanternEvery == 0) BackRecruits[i]?.EquipLantern();
            else BackRecruits[i]?.HideLantern();
        }
    }

    void RotateRecruitTowardsThis(UnitObject? rec) => rec?.Movement.RotateTowards(Position, rec.freezeRotation);
    void RotateRecruitAgainstThis(UnitObject? rec) => rec?.Movement.RotateAgainst(Position, rec.freezeRotation);

    IEnumerator<Wait> OpenForRecruits()
    {
        _canAddRecruits = true;
        _called.Clear();
        // The previous call may still be open.
        _colliderArea.Enabled = false;
        yield return Wait.NextFrame;
        _colliderArea.Enabled = true;
        yield return Wait.Seconds(SEC);
        _colliderArea.Enabled = false;
        _canAddRecruits = false;
        Gather();
    }

    void Gather()
    {
        var before = FrontRecruits.Count + BackRecruits.Count;
        // The nearest pigs join first, in case the row gets full.
        var answers = _called.Where(static unit => unit.Alive()).OrderBy(unit => MathF.Abs(unit.Position.X - Position.X)).ToLookup(TryRecruit);
        var hasCompany = FrontRecruits.Count + BackRecruits.Count > before;
        if (Conclude(answers, hasCompany) is { } excuse) OnRefused?.Invoke(excuse);
        OnCallEnded?.Invoke(answers.Where(static group => group.Key != Refusal.Bound).SelectMany(static group => group).FirstOrDefault());
    }

    /// <summary>The most important reason, because the player is told only one.</summary>
    Refusal? Conclude(ILookup<Refusal?, UnitObject> answers, bool hasCompany)
    {
        if (answers.Count == 0) return Refusal.Unheard;
        if (answers.Contains(Refusal.GettingUp)) return Refusal.GettingUp;
        if (answers.Contains(Refusal.Full)) return Refusal.Full;
        if (answers.Contains(Refusal.Unfinished)) return Refusal.Unfinished;
        return answers.Contains(Refusal.Bound) && !hasCompany ? Refusal.Bound : null;
    }

    /// <returns>Null when the pig follows the hero.</returns>
    Refusal? TryRecruit(UnitObject unit)
    {
        if (unit.Get<UnitObject_Inactive>() is { } newcomer)
        {
            newcomer.ActivateUnit();
            return Refusal.GettingUp;
        }
        // Archers on a post are called with their own button. Drummers and unpaid villagers cannot follow.
        if (unit is { Enabled: false } or { OnBase: true } || unit.Occupied && unit.Keeper != this) return Refusal.Bound;
        var wasBuilder = unit.IsBuilder;
        if (!unit.Occupied && !BackRecruits.IsFull) TryAdd(unit);
        if (!unit.Occupied) return Refusal.Full;
        return wasBuilder ? Refusal.Unfinished : null;
    }

    IEnumerator<Wait> ComeThrough(Vector3 exit)
    {
        foreach (var unit in BackRecruits.Concat(FrontRecruits).ToArray())
        {
            if (!unit.Alive()) continue;
            unit.Movement.Position = exit;
            unit.Movement.SetDefaultZ();
            yield return Wait.Seconds(reloadingFadeTime);
        }
        CheckForLanterns();
    }
}
