/*
 * Opens the jet on entry, burns the target in reach, and closes the jet on exit before going back
 * to the line.
 */
namespace Fenholt.Units;

/// <summary>Burns enemies at the wall.</summary>
public sealed class FlamethrowerAttackState : FlamethrowerState
{
    public required FlameJet jet;
    public required State outOfFuelState;
    public required State fleeState;

    public override void RunOnStart()
    {
        RememberLine();
        jet.Open();
    }

    public override State? RunCurrentState()
    {
        // Comes before the search for a target, so that an empty tank leads to the refill even
        // with enemies in reach.
        if (_fuelContainer.Empty) return outOfFuelState;
        if (pyro.Occupied || !spot.Get<IBurnable>(out var target)) return idleState;
        if (HasLostLine) return fleeState;
        Face(target);
        jet.Burn();
        return this;
    }

    public override void RunOnExit()
    {
        jet.Close();
        HoldLine();
    }
}
