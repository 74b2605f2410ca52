namespace Fenholt.Practice;

public sealed class WorkerIdle : Units.WorkerIdle;
public sealed class WorkerFleeState : MeleeFleeState;
public sealed class WorkerAttackState : MeleeAttackState;
public sealed class WorkerSeekState : MeleeSeekState;

/// <summary>One blow at a time, and back to the hero after each.</summary>
public sealed class WorkerAttackInGroupState : MeleeAttackInGroupState
{
    public required WaitAfterAttackState waitState;

    public override State? RunCurrentState()
    {
        var next = base.RunCurrentState();
        return next == this && attackSpotRange.Contains<Enemy>() ? waitState : next;
    }

    /// <summary>The blow goes on.</summary>
    public override void RunOnExit() { }
}

/// <summary>Until the blow has ended.</summary>
public sealed class WaitAfterAttackState : State
{
    public State idleState = null!;
    public UnitObject worker = null!;
    public MeleeAnimationController animController = null!;

    public override void Init(IReadOnlyList<object?>? arguments) { }

    public override State? RunCurrentState()
    {
        if (!animController.AttackEnded) return this;
        worker.recruitmentSystem?.TryAddToBack(worker);
        return idleState;
    }
}
