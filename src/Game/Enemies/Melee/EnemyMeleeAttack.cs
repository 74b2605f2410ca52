namespace Fenholt.Enemies;

/// <summary>Starts a blow; the clip's strike frame deals it.</summary>
public class EnemyMeleeAttack : State
{
    public EnemyMeleeIdle idleState = null!;
    public EnemyMeleeRest restState = null!;
    public LightWeightSpotRange spot = null!;
    public EnemyMeleeAnimationController anim = null!;
    public MeleeAttack meleeAttack = null!;

    public MeleeAttack Attack => meleeAttack;

    public override State? RunCurrentState()
    {
        meleeAttack.Get<Movement>()?.RotateTowards(spot.GetCollidedObject());
        anim.Attack();
        return restState;
    }
}
