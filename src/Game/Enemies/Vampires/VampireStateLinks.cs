using Fenholt.Level;

namespace Fenholt.Characters.Enemies.Melee.Vampires;

/// <summary>What the states of a vampire share. It is never a machine's current one itself.</summary>
public sealed class VampireStateLinks : State
{
    public Vampire vampire = null!;
    public LightWeightSpotRange spot = null!;
    public VampireAnimationController anim = null!;
    public MeleeAttack meleeAttack = null!;
    public States.VampireIdleState idleState = null!;
    public States.VampireWalkState walkState = null!;
    public VampireLayState layState = null!;
    public States.VampireAttackState attackState = null!;
    public VampireRestState restState = null!;

    public bool IsDown => vampire.VampireState == VampireState.Lay;

    /// <summary>What to do with whoever is near, or with nobody.</summary>
    public State Next => spot.CollidedWithObstacle ? attackState : idleState;

    public override State? RunCurrentState() => this;
}
