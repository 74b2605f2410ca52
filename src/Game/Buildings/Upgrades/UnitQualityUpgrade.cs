namespace Fenholt.Buildings;

/// <summary>Better tools for those who work, better weapons for those who fight.</summary>
public sealed class UnitQualityUpgrade : UpgradeHolder
{
    public float productionModifier = 1;
    public float arrowDamageModifier = 1;
    public float meleeDamageModifier = 1;
    public float workerWorkSpeedModifier = 1;

    /// <summary>Of all who shoot.</summary>
    public ArrowContainer[] arrows = [];

    public float ProdTimeModifier => productionModifier;
    public float ArrowDamageModifier => arrowDamageModifier;
    public float MeleeDamageModifier => meleeDamageModifier;
    public float WorkerWorkSpeedModifier => workerWorkSpeedModifier;

    public override void Upgrade()
    {
        foreach (var container in arrows) container.MultiplyDamage(arrowDamageModifier);
        base.Upgrade();
    }
}
