namespace Fenholt.Effects;

/// <summary>An exclamation mark over a character that has noticed something.</summary>
public sealed class ExclemationMarkAnimator : Component
{
    Animator _anim = null!;

    protected override void OnCreated() => _anim = Require<Animator>();

    public void Appear() => _anim.SetTrigger("Appear");
}
