namespace Fenholt.Units;

/// <summary>The same for the hero's own attack.</summary>
public sealed class PlayerKnockBack : KnockBack
{
    protected override void OnEnabled() => Require<PlayerMeleeAttack>().OnBoxDisabled += EndSwing;
    protected override void OnDisabled() => Require<PlayerMeleeAttack>().OnBoxDisabled -= EndSwing;
}
