namespace Fenholt.Enemies;

/// <summary>Base class of states with a melee attack.</summary>
public abstract class EnemyStrike : State
{
    public required EnemyMeleeAnimationController anim;
    public MeleeAttack Attack { get; set; } = null!;
}

/// <summary>Starts an attack. An event of the clip deals the damage.</summary>
public abstract class EnemyMeleeAttack : EnemyStrike
{
    public required EnemyMeleeRest restState;
    public required LightWeightSpotRange spot;

    public override State? RunCurrentState()
    {
        Attack.Object.GetAbove<Movement>()?.RotateTowards(spot.GetCollidedObject());
        anim.Attack();
        return restState;
    }
}
