namespace Fenholt.Units;

/// <summary>A unit at rest. It also returns a restored unit to its group.</summary>
public abstract class StateIdle : State
{
    public UnitObject recruit = null!;

    /// <summary>Null when the unit cannot learn a trade.</summary>
    public ClassChangeState? classChangeState;

    /// <summary>Null when the unit cannot be sacrificed.</summary>
    public SacrificeState? templeState;

    /// <summary>Null when the unit has no idle animation.</summary>
    public IdleAnimationState? idleAnimState;
    public float minIdleAnimTransitionTime = 5;
    public float maxIdleAnimTransitionTime = 10;

    /// <summary>Seconds at rest before a member of the squad may fight.</summary>
    public float timeToAttackInGroup = 4;

    double _isBoredFrom;
    double _restsSince;

    protected GameManager gameManager { get; private set; } = null!;
    protected Player player { get; private set; } = null!;

    /// <summary>Whether the unit is on its way to a work zone that has accepted it.</summary>
    protected bool IsFree => recruit is { WaitForOrder: true, Occupied: false };

    [Inject]
    public void Construct(GameManager gameManager, Player player) => (this.gameManager, this.player) = (gameManager, player);

    public override void Init(IReadOnlyList<object?>? arguments)
    {
        if (arguments is not [_, UnitGroupAttachmentDataAccessor attachment, ..]) return;
        if (attachment.attachment_type == DataStrings.Units.Group.AttachmentTypes.defenceLine) JoinLine(attachment);
        else if (attachment.attachment_type == DataStrings.Units.Group.AttachmentTypes.heroGroup) player.recruitSystem.AddByNum(recruit, attachment.position);
    }

    public override void RunOnStart()
    {
        _restsSince = World.Time.Now;
        BeBoredLater();
    }

    /// <summary>The state that learns a trade or goes into the temple, if the unit was sent there and has arrived.</summary>
    protected State? GoForGood(SpotRange near)
    {
        if (!IsFree || recruit.WorkZone is not { } place) return null;
        State? way = place switch { RecruitClassChangeInteractionZone => classChangeState, TempleInteractionZone => templeState, _ => null };
        return way is not null && near.Holds(place) ? recruit.TrySetWork(place, way, this) : null;
    }

    /// <summary>Joins the defence line to which the unit was sent.</summary>
    protected void HoldLine(SpotRange near)
    {
        if (!IsFree || recruit is not Defender { WorkZone: DefenceStackInteractionZone line } defender) return;
        if (near.Holds(line) && !line.Stacking.Contains(recruit)) defender.AddToStacking(line.Stacking);
    }

    /// <summary>Leaves the squad to fight an enemy in sight, after a few seconds at rest.</summary>
    protected State FightForHero(SpotRange sight, State fight)
    {
        if (World.Time.Now - _restsSince < timeToAttackInGroup || !sight.Get<Enemy>(out var enemy)) return this;
        recruit.recruitmentSystem?.LetFight(recruit);
        recruit.SetDestination(enemy.Transform);
        return fight;
    }

    /// <summary>Stays idle, with an idle animation now and then.</summary>
    protected State WhileAway()
    {
        if (idleAnimState is null || World.Time.Now < _isBoredFrom || recruit.Movement.Direction != MovementDirection.Stand) return this;
        BeBoredLater();
        // The idle animation lasts only a moment, so the unit stays in this state.
        return idleAnimState.RunCurrentState() ?? this;
    }

    void BeBoredLater() => _isBoredFrom = World.Time.Now + World.Random.Range(minIdleAnimTransitionTime, maxIdleAnimTransitionTime);

    void JoinLine(UnitGroupAttachmentDataAccessor attachment)
    {
        if (gameManager.fineDefenceLineByID(attachment.attach_target_id ?? "") is { } line) line.stacking?.AddByNum(recruit, attachment.position);
        else Log.Error($"Defence line {attachment.attach_target_id} does not exist or is deactivated. Init attach to defence line failed");
    }
}
