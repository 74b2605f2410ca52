namespace Fenholt.Units;

/// <summary>Holds the shield up against enemies. Stops when a juggernaut charges.</summary>
public sealed class ShieldCarrierDefenceState : ShieldCarrierState
{
    public required SpotRange spot;
    public required Shield shield;

    public override State? RunCurrentState()
    {
        if (shieldCarrier is not { HasShield: true, Occupied: false } || !spot.Get<Enemy>(out var enemy)) return idleState;
        shield.ActivateShield(true);
        if (spot.Contains<Juggernaut>())
        {
            shieldCarrier.ClearDestination();
            shieldCarrier.Movement.FullStop();
        }
        if (shieldCarrier.Movement.Direction == MovementDirection.Stand) Face(enemy);
        return this;
    }

    public override void RunOnExit()
    {
        shield.ActivateShield(false);
        // A carrier that has stopped for the fight returns to its place.
        if (shieldCarrier.DefendingWalls && !spot.Contains<Enemy>()) shieldCarrier.DefenceWalls();
    }
}
