namespace Fenholt.Units;

/// <summary>Steps up to the wall and waits until an enemy is in reach.</summary>
public sealed class FlamethrowerSpotState : FlamethrowerState
{
    public required State attackState;
    public required State fleeState;

    public override void RunOnStart()
    {
        pyro.Stacking?.StackBehindFront(pyro);
        RememberLine();
    }

    public override State? RunCurrentState()
    {
        if (pyro.Occupied || !_sightSpot.Contains<IBurnable>()) return idleState;
        if (HasLostLine) return fleeState;
        return spot.Contains<IBurnable>() ? attackState : this;
    }

    public override void RunOnExit() => HoldLine();
}
