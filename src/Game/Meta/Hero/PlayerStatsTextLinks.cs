namespace Fenholt.Meta;

/// <summary>Where the hero's numbers stand.</summary>
public sealed class PlayerStatsTextLinks
{
    public required Label maxHealth, regeneration;
    public required Label armor, lightBonus, middleBonus, heavyBonus;
    public required Label criticalDamage, criticalChance, attackSpeed, damageBonus;
    public required Label crushingDMG, choppingDMG, piercingDMG, naturalDMG, holyDMG, shadowDMG;
    public required Label xp_gain_bonus;
}
