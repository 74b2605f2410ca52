namespace Fenholt.Units;

/// <summary>A few steps to either side.</summary>
public sealed class ShieldCarrierIdleWalkState : ShieldCarrierState
{
    public float distance;

    public override State? RunCurrentState()
    {
        shieldCarrier.SetDestination(shieldCarrier.Position + new Vector3(World.Random.Range(-distance, distance), 0, 0));
        return idleState;
    }
}
