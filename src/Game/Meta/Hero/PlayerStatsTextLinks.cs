/*
 * Groups the labels that PlayerStatsUI fills on each redraw; they are required, so creating the
 * object means setting them all.
 */
namespace Fenholt.Meta;

/// <summary>The labels for the hero's stats.</summary>
public sealed class PlayerStatsTextLinks
{
    public required Label maxHealth, regeneration;
    public required Label armor, lightBonus, middleBonus, heavyBonus;
    public required Label criticalDamage, criticalChance, attackSpeed, damageBonus;
    public required Label crushingDMG, choppingDMG, piercingDMG, naturalDMG, holyDMG, shadowDMG;
    public required Label xp_gain_bonus;
}
