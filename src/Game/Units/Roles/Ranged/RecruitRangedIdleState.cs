namespace Fenholt.Units;

/// <summary>Climbs onto a post, joins a line or chooses a target. Takes a short walk now and then in peace.</summary>
public abstract class RecruitRangedIdleState : StateIdle
{
    const int ShortestPause = 8;
    const int LongestPause = 39;
    const float OutsideWalls = 1;

    public State shootState = null!;
    public State fleeState = null!;
    public State strandState = null!;
    public StateManager stateManager = null!;

    /// <summary>Finds enemies in sight.</summary>
    public LightWeightSpotRange spot = null!;

    /// <summary>Finds posts and lines in reach.</summary>
    public LightWeightSpotRange closeSpot = null!;
    public RangedAttack ranged = null!;
    public RecruitRangedAnimationController animationController = null!;

    /// <summary>Seconds until the next short walk.</summary>
    public float beginStrandTime = 5;

    readonly List<Enemy> _enemies = [];
    DayNightCycle _dayCycle = null!;
    double _restsSince;
    bool _hasSeenEnemy = true;

    /// <summary>Whether the unit turns to the hero after a fight.</summary>
    protected abstract bool FacesHero { get; }

    [Inject]
    public void Construct(DayNightCycle dayCycle) => _dayCycle = dayCycle;

    protected override void OnFirstRun()
    {
        _restsSince = World.Time.Now;
        stateManager.StartCustomUpdate(stateManager.customUpdateInterval);
    }

    public override void Init(IReadOnlyList<object?>? arguments)
    {
        if (arguments is [_, UnitGroupAttachmentDataAccessor { attachment_type: DataStrings.Units.Group.AttachmentTypes.archerDefendPost } post, ..])
            gameManager.structures.Find(post.attach_target_id ?? "")?.archerDefencePos?.Equip(recruit, ranged);
        base.Init(arguments);
    }

    public override State? RunCurrentState()
    {
        TurnAfterFight();
        if (IsFree) TakePlace();
        if (GoForGood(closeSpot) is { } way) return way;
        if (!spot.CollectAll(_enemies))
        {
            ranged.ClearTarget();
            animationController.StopShoot();
            return WhileAway();
        }
        ranged.SetTarget(_enemies.Choose(ranged.Position)?.Transform);
        return shootState;
    }

    public override State? RunCurrentStateCustomUpdate()
    {
        if (recruit.Occupied || recruit.OnBase) return this;
        if (spot.CollidedWithObstacle) return gameManager.IsOutside(recruit, by: OutsideWalls) ? Flee() : this;
        // In the dark the unit stays at the wall to which it has been called.
        if (recruit.OrderedToStay || recruit.OnBonfire || recruit.WaitForOrder || _dayCycle.IsDark) return this;
        if (World.Time.Now - _restsSince < beginStrandTime) return this;
        (_restsSince, beginStrandTime) = (World.Time.Now, World.Random.Range(ShortestPause, LongestPause + 1));
        recruit.BelongTo(null);
        // Enemies may have interrupted an order, which would otherwise block the unit for good.
        recruit.ClearWorkZone();
        return strandState;
    }

    void TakePlace()
    {
        if (recruit.WorkZone is EquipInteractionZone way && closeSpot.Holds(way)) way.post.Equip(recruit, ranged);
        HoldLine(closeSpot);
    }

    void TurnAfterFight()
    {
        if (spot.CollidedWithObstacle)
        {
            _hasSeenEnemy = true;
            return;
        }
        if (!_hasSeenEnemy) return;
        _hasSeenEnemy = false;
        recruit.FreezeRotate(false);
        if (FacesHero && recruit.recruitmentSystem is { } squad) recruit.Movement.RotateTowards(squad.PlayerMovement.Position);
    }

    State Flee()
    {
        recruit.FreezeRotate(false);
        return fleeState;
    }
}
