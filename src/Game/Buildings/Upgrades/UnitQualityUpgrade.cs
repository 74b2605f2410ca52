namespace Fenholt.Buildings;

/// <summary>Better tools for those who work, better weapons for those who fight.</summary>
public sealed class UnitQualityUpgrade : UpgradeHolder
{
    public float ArrowDamageModifier { get; set; } = 1;
    public float MeleeDamageModifier { get; set; } = 1;
    public float WorkerWorkSpeedModifier { get; set; } = 1;

    /// <summary>Of all who shoot.</summary>
    public ArrowContainer[] arrows = [];

    public float ProdTimeModifier { get; } = 1;

    public override void Upgrade()
    {
        foreach (var container in arrows) container.MultiplyDamage(ArrowDamageModifier);
        base.Upgrade();
    }
}
