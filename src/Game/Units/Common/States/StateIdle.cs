namespace Fenholt.Units;

/// <summary>The idle state. It also returns a loaded unit to the group in which it was saved.</summary>
public abstract class StateIdle : State
{
    public UnitObject recruit = null!;

    /// <summary>Null if the unit cannot change its trade.</summary>
    public ClassChangeState? classChangeState;

    /// <summary>Null if the unit cannot be sacrificed.</summary>
    public SacrificeState? templeState;

    /// <summary>Null if the unit has no idle animations.</summary>
    public IdleAnimationState? idleAnimState;
    public float minIdleAnimTransitionTime = 5;
    public float maxIdleAnimTransitionTime = 10;

    /// <summary>Seconds for which a member of the squad rests before it leaves to fight for the hero.</summary>
    public float timeToAttackInGroup = 4;

    double _isBoredFrom;
    double _restsSince;

    protected GameManager gameManager { get; private set; } = null!;
    protected Player player { get; private set; } = null!;

    /// <summary>Sent to a work zone, and not called back by the hero.</summary>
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

    /// <summary>The state that walks to the building or temple that changes the unit, if it has been sent to one.</summary>
    protected State? GoForGood(SpotRange near)
    {
        if (!IsFree || recruit.WorkZone is not { } place) return null;
        State? way = place switch { RecruitClassChangeInteractionZone => classChangeState, TempleInteractionZone => templeState, _ => null };
        return way is not null && near.Holds(place) ? recruit.TrySetWork(place, way, this) : null;
    }

    /// <summary>Takes a place behind the wall to which the unit has been sent.</summary>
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

    /// <summary>Stands idle, and plays an idle animation now and then.</summary>
    protected State WhileAway()
    {
        if (idleAnimState is null || World.Time.Now < _isBoredFrom || recruit.Movement.Direction != MovementDirection.Stand) return this;
        BeBoredLater();
        // It ends at once, so this state does not have to be left for it.
        return idleAnimState.RunCurrentState() ?? this;
    }

    void BeBoredLater() => _isBoredFrom = World.Time.Now + World.Random.Range(minIdleAnimTransitionTime, maxIdleAnimTransitionTime);

    void JoinLine(UnitGroupAttachmentDataAccessor attachment)
    {
        if (gameManager.fineDefenceLineByID(attachment.attach_target_id ?? "") is { } line) line.stacking?.AddByNum(recruit, attachment.position);
        else Log.Error($"Defence line {attachment.attach_target_id} does not exist or is deactivated. Init attach to defence line failed");
    }
}
