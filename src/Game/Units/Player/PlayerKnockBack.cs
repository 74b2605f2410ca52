namespace Fenholt.Units;

/// <summary>Knocks enemies back when the hero's own attack hits them.</summary>
public sealed class PlayerKnockBack : KnockBack
{
    protected override void OnEnabled() => Require<PlayerMeleeAttack>().OnBoxDisabled += EndSwing;
    protected override void OnDisabled() => Require<PlayerMeleeAttack>().OnBoxDisabled -= EndSwing;
}
