namespace Fenholt.Units;

/// <summary>Goes ahead of the hero until an enemy is in reach of the flame.</summary>
public sealed class FlamethrowerSightInGroupState : FlamethrowerState
{
    public required State _attackInGroupState;

    public override State? RunCurrentState()
    {
        if (EndBesideHero() is { } end) return end;
        if (!_sightSpot.Get<IBurnable>(out var target)) return Rejoin();
        if (!spot.Contains<IBurnable>())
        {
            pyro.SetDestination(((Component)target).Transform);
            return this;
        }
        Log.Info("Attack Spot contains IBurnable");
        return _attackInGroupState;
    }
}
