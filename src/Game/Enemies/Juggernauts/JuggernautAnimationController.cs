/*
 * Shows or hides the axe through one animator bool. EmptyHands hides it when its animator state is
 * entered and shows it when that state is left, whatever startAxeValue says.
 */
namespace Fenholt.Enemies;

public sealed class JuggernautAnimationController : EnemyMeleeAnimationController
{
    public string axe = "Axe";
    public bool startAxeValue = true;

    protected override void OnCreated()
    {
        base.OnCreated();
        // Needs the base call first, which sets Animator.
        Animator.SetBool(axe, startAxeValue);
    }

    public void ShowAxe() => Animator.SetBool(axe, true);
    public void HideAxe() => Animator.SetBool(axe, false);
}

/// <summary>Hides the axe while the juggernaut climbs out of the ground with both hands.</summary>
public sealed class EmptyHands : AnimatorBehaviour
{
    public override void OnEnter(Animator animator, AnimatorStateInfo state) => animator.Get<JuggernautAnimationController>()?.HideAxe();
    public override void OnExit(Animator animator, AnimatorStateInfo state) => animator.Get<JuggernautAnimationController>()?.ShowAxe();
}
