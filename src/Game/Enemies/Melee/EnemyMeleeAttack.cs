namespace Fenholt.Enemies;

/// <summary>A blow under way.</summary>
public abstract class EnemyStrike : State
{
    public required EnemyMeleeAnimationController anim;
    public MeleeAttack Attack { get; set; } = null!;
}

/// <summary>Starts a blow; the clip's strike frame deals it.</summary>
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
