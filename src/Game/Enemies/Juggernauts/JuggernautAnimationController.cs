namespace Fenholt.Enemies;

public sealed class JuggernautAnimationController : EnemyMeleeAnimationController
{
    public string axe = "Axe";
    public bool startAxeValue = true;

    protected override void OnCreated()
    {
        base.OnCreated();
        Animator.SetBool(axe, startAxeValue);
    }

    public void ShowAxe() => Animator.SetBool(axe, true);
    public void HideAxe() => Animator.SetBool(axe, false);
}
