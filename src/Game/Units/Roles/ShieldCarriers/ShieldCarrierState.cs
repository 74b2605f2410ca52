namespace Fenholt.Units;

/// <summary>What a shield carrier does while it does not rest. Nothing of it is saved.</summary>
public abstract class ShieldCarrierState : State
{
    public ShieldCarrierIdleState idleState = null!;
    public ShieldCarrier shieldCarrier = null!;

    public override void Init(IReadOnlyList<object?>? arguments) { }

    protected void Face(Enemy enemy) => shieldCarrier.Movement.RotateTowards(enemy.Position, shieldCarrier.freezeRotation);

    protected State Rejoin()
    {
        if (shieldCarrier.recruitmentSystem is { } squad) shieldCarrier.Rejoin(squad);
        return idleState;
    }
}
