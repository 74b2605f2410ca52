namespace Fenholt.Enemies;

/// <summary>What a vampire's states share. It is never the current state itself.</summary>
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

    /// <summary>Attacks if a target is in range.</summary>
    public State Next => spot.CollidedWithObstacle ? attackState : idleState;

    public override State? RunCurrentState() => this;
}
