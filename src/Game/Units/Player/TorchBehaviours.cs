namespace Fenholt.Units;

/// <summary>Shows the torch from the moment in which the hero draws it.</summary>
public sealed class EnableTorchOnEnter : AnimatorBehaviour
{
    public override void OnEnter(Animator animator, AnimatorStateInfo state) =>
        animator.Transform.Root.Object.GetBelow<Torch>()?.EnableTorchRenderer();
}

public sealed class DisableTorchOnExit : AnimatorBehaviour
{
    public override void OnExit(Animator animator, AnimatorStateInfo state) =>
        animator.Transform.Root.Object.GetBelow<Torch>()?.DisableTorchRenderer();
}
