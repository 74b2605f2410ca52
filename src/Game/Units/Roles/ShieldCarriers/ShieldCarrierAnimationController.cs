/*
 * Translates calls into parameters of the animator, and blends between two pose layers when the
 * shield is lost or regained. OnCreated must run first, because the other methods use the animator
 * it finds.
 */
namespace Fenholt.Units;

/// <summary>Controls the animator of a shield carrier.</summary>
public sealed class ShieldCarrierAnimationController : Component, IIdleAnimations
{
    const int IdleVariations = 2;
    const int None = -1;

    const float ChangeTime = 0.2f;

    /// <summary>The layers with its poses without and with a shield.</summary>
    const int NoShieldLayer = 1, ShieldLayer = 2;

    Animator _anim = null!;

    protected override void OnCreated() => _anim = Require<Animator>();

    public void PlayIdleVariation(int number) => _anim.SetInt("IdleNumber", number);
    public void StopIdleAnimation() => PlayIdleVariation(None);
    /// <summary>
    /// The upper bound is exclusive, so this picks 0 or 1, and None lies outside that range.
    /// </summary>
    public void PlayRandomIdleAnimation() => PlayIdleVariation(World.Random.Range(0, IdleVariations));
    public void Walk(bool value) => _anim.SetBool("Walking", value);
    public void Guard(bool value) => _anim.SetBool("Guard", value);
    public void Block() => _anim.SetTrigger("Block");
    public void Sit() => _anim.SetTrigger("Sit");

    public void SetHasShield(bool value)
    {
        if (value) _anim.SetTrigger("TakeShield");
        // The blend starts from the layer's present weight, so a change during an earlier blend
        // causes no jump.
        World.Tweens.To(this, () => _anim.GetLayerWeight(ShieldLayer), Arm, value ? 1 : 0, ChangeTime);
    }

    /// <summary>
    /// Keeps the sum of both weights at 1: a share of 0.25 leaves 0.75 for the layer without a
    /// shield.
    /// </summary>
    void Arm(float share)
    {
        _anim.SetLayerWeight(ShieldLayer, share);
        _anim.SetLayerWeight(NoShieldLayer, 1 - share);
    }
}
