namespace Fenholt.Buildings;

/// <summary>Better tools for workers and better weapons for fighters.</summary>
public sealed class UnitQualityUpgrade : UpgradeHolder
{
    public float ArrowDamageModifier { get; set; } = 1;
    public float MeleeDamageModifier { get; set; } = 1;
    public float WorkerWorkSpeedModifier { get; set; } = 1;

    /// <summary>The arrows and bolts of all units.</summary>
    public ArrowContainer[] arrows = [];

    public float ProdTimeModifier { get; } = 1;

    public override void Upgrade()
    {
        foreach (var container in arrows) container.MultiplyDamage(ArrowDamageModifier);
        base.Upgrade();
    }
}
