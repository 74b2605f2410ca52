namespace Fenholt.Buildings;

/// <summary>Two upgrades, of which the player chooses one, and the cards that show them.</summary>
public sealed class UpgradeBranch(UpgradeHolder left, UpgradeHolder right, Template cards)
{
    public UpgradeHolder LeftUpgrade => left;
    public UpgradeHolder RightUpgrade => right;
    public Template ToolTipToCreate => cards;
}
