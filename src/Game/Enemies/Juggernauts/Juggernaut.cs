namespace Fenholt.Enemies;

/// <summary>So heavy that no blow moves it.</summary>
public class Juggernaut : Enemy, IKnockable
{
    public JuggernautAnimationController juggernautAnimator = null!;

    public bool TookDamage { get; set; }

    public override bool ReceiveDamage(float dmg, DamageType dmgtype)
    {
        TookDamage = true;
        return base.ReceiveDamage(dmg, dmgtype);
    }

    public virtual void KnockBack(float force, Vector3 dir) { }

    protected override void ResetToDefault()
    {
        base.ResetToDefault();
        juggernautAnimator.ResetAnimator();
    }
}
