/*
 * Attacks a unit in range, else the hero, and returns to idle after one run even if neither is
 * there.
 */
namespace Fenholt.Enemies;

public sealed class BatAttackState : State
{
    public BatIdleState idleState = null!;
    public BatObject bat = null!;
    public required SpotRange spot;

    public override State? RunCurrentState()
    {
        if (spot.Get<UnitObject>(out var unit)) bat.AttackTo(unit.Position);
        else if (spot.Get<Player>(out var hero)) bat.AttackTo(hero.Position);
        return idleState;
    }
}
