namespace Fenholt.Enemies;

/// <summary>Spits from afar at whatever comes into its range.</summary>
public class ZombieSpiderSpitter : Enemy
{
    public ZombieSpiderAnimationControllerNew spiderAnimator = null!;

    public bool TookDamage { get; set; }

    public override bool ReceiveDamage(float dmg, DamageType dmgtype)
    {
        TookDamage = true;
        return base.ReceiveDamage(dmg, dmgtype);
    }

    protected override void ResetToDefault()
    {
        base.ResetToDefault();
        spiderAnimator.ResetAnimator();
    }
}
