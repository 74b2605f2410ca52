namespace Fenholt.Enemies;

/// <summary>What the states of a vampire share. It is never a machine's current one itself.</summary>
public sealed class VampireStateLinks : State
{
    public Vampire vampire = null!;
    public required LightWeightSpotRange spot;
    public required VampireAnimationController anim;
    public required MeleeAttack meleeAttack;
    public VampireIdleState idleState = null!;
    public VampireWalkState walkState = null!;
    public VampireLayState layState = null!;
    public VampireAttackState attackState = null!;
    public VampireRestState restState = null!;

    public bool IsDown => vampire.VampireState == VampireState.Lay;

    /// <summary>What to do with whoever is near, or with nobody.</summary>
    public State Next => spot.CollidedWithObstacle ? attackState : idleState;

    public override State? RunCurrentState() => this;
}
