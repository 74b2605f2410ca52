namespace Fenholt.Effects;

/// <summary>An exclamation mark over a character that has noticed an enemy.</summary>
public sealed class ExclemationMarkAnimator : Component
{
    Animator _anim = null!;

    protected override void OnCreated() => _anim = Require<Animator>();

    public void Appear() => _anim.SetTrigger("Appear");
}
