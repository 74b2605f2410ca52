namespace Fenholt.Units;

/// <summary>What a shield carrier does while it is not idle.</summary>
public abstract class ShieldCarrierState : FightState
{
    protected ShieldCarrier shieldCarrier => (ShieldCarrier)recruit;

    protected void Face(Enemy enemy) => shieldCarrier.Movement.RotateTowards(enemy.Position, shieldCarrier.freezeRotation);
}
