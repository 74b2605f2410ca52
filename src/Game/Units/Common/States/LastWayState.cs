namespace Fenholt.Units;

/// <summary>Walks to a place that changes the unit for good. A call on the way cancels it.</summary>
public abstract class LastWayState : State
{
    const float AtPlace = 0.45f;

    public State idleState = null!;
    public UnitObject recruit = null!;

    /// <summary>Finds the building at the place.</summary>
    public SpotRange closeSpot = null!;

    Job? _job;

    public override void Init(IReadOnlyList<object?>? arguments) { }

    public override void RunOnStart() => _job = recruit.Job;

    public override State? RunCurrentState()
    {
        if (recruit.Occupied || recruit.GetStayPoint is not { } point) return idleState;
        if (MathF.Abs(recruit.Position.X - point.Position.X) > AtPlace) return this;
        Arrive();
        return idleState;
    }

    public override void RunOnExit()
    {
        if (recruit.Job == _job) recruit.ClearWorkZone();
    }

    protected abstract void Arrive();
}
