namespace Fenholt.Enemies;

/// <summary>Starts a bite. An event of the clip deals the damage.</summary>
public sealed class SpiderMotherAttackState : State
{
    public SpiderMotherIdleState idleState = null!;
    public required SpiderMotherAnimationController anim;

    public override void RunOnStart() => anim.Attack();
    public override State? RunCurrentState() => idleState;
}
