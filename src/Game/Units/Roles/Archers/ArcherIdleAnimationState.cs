using Fenholt.Level;

namespace Fenholt.Characters.Units.Ranged.Archers.States;

public sealed class ArcherIdleAnimationState : State
{
    public ArcherIdleState idleState = null!;
    public ArcherAnimationController animationController = null!;

    public override void Init(IReadOnlyList<object?>? arguments) { }

    public override State? RunCurrentState()
    {
        animationController.PlayRandomIdleAnimation();
        return idleState;
    }
}
