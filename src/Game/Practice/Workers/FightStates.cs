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

public sealed class WaitAfterAttackState : MeleeWaitAfterAttackState;
