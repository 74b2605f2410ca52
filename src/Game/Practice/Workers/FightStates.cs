namespace Fenholt.Practice;

public sealed class WorkerIdle : Units.WorkerIdle;
public sealed class WorkerFleeState : MeleeFleeState;
public sealed class WorkerAttackState : MeleeAttackState;
public sealed class WorkerSeekState : MeleeSeekState;

/// <summary>Strikes once, and returns to the hero after each blow.</summary>
public sealed class WorkerAttackInGroupState : MeleeAttackInGroupState
{
    public required WaitAfterAttackState waitState;

    public override State? RunCurrentState()
    {
        var next = base.RunCurrentState();
        return next == this && attackSpotRange.Contains<Enemy>() ? waitState : next;
    }

    /// <summary>Empty, so that the blow is not interrupted.</summary>
    public override void RunOnExit() { }
}

public sealed class WaitAfterAttackState : MeleeWaitAfterAttackState;
