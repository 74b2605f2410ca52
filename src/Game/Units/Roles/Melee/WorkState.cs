namespace Fenholt.Units;

/// <summary>Work at a place of its own. The place becomes free when the work ends, also by death.</summary>
public abstract class WorkState : State
{
    public State idleState = null!;
    public UnitObject recruit = null!;

    Job? _job;
    bool _works;

    protected bool Stands => recruit.Movement.Direction == MovementDirection.Stand;

    protected override void OnDisabled() => Leave();

    public override void Init(IReadOnlyList<object?>? arguments) { }

    public override void RunOnStart()
    {
        _works = true;
        _job = recruit.Job;
        recruit.DecreaseVisibilityofUnit();
        recruit.Movement.Stop();
        recruit.onDie += LeaveInDeath;
    }

    public override void RunOnExit() => Leave();

    protected virtual void Stop()
    {
        recruit.onDie -= LeaveInDeath;
        if (recruit.Job == _job) recruit.ClearWorkZone();
        recruit.DefaultVisibility();
    }

    // The state machine of a dead unit stops and never exits this state.
    void LeaveInDeath(UnitObject unit) => Leave();

    void Leave()
    {
        if (!_works) return;
        _works = false;
        Stop();
    }
}
