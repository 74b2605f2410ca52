/*
 * Writes the stats of one hero into the linked labels. OnEnabled does it for the chosen hero, and
 * RedrawStatsValues can be called for any other id. Nothing here listens for changes, so while the
 * screen stays open new values appear only after another call. The two static helpers turn the
 * hero's single damage type and his armour table into one number per label.
 */
namespace Fenholt.Meta;

/// <summary>Shows the hero's stats, and updates them whenever it opens.</summary>
public sealed class PlayerStatsUI : Component
{
    public required PlayerStatsTextLinks links;

    /// <summary>The colours for armour values, when the pieces match and when they do not.</summary>
    public Color matching = Color.Green, unmatching = Color.Red;

    UserDataAccessService _accessSevice = null!;

    [Inject]
    public void Construct(UserDataAccessService accessSevice) => _accessSevice = accessSevice;

    public void RedrawStatsValues(string heroID)
    {
        // For an unknown hero the labels keep their previous texts.
        if (_accessSevice.progress.getHero(heroID)?.stats is not { } stats) return;
        links.damageBonus.Phrase = Decimals.Write(stats.damage_bonus) + "%";
        // The hero deals one type of damage at a time, so a single label of these six can differ
        // from zero: 30 piercing damage shows 30 there and 0 in the others.
        links.crushingDMG.Phrase = Damage(DamageType.Crushing);
        links.choppingDMG.Phrase = Damage(DamageType.Chopping);
        links.piercingDMG.Phrase = Damage(DamageType.Piercing);
        links.naturalDMG.Phrase = Damage(DamageType.Natural);
        links.holyDMG.Phrase = Damage(DamageType.Holy);
        links.shadowDMG.Phrase = Damage(DamageType.Shadow);
        links.armor.Phrase = Decimals.Write(stats.armorSum);
        ShowArmor(links.lightBonus, ArmorType.Light);
        ShowArmor(links.middleBonus, ArmorType.Medium);
        ShowArmor(links.heavyBonus, ArmorType.Heavy);
        // This is a time in seconds, so a lower number means faster hits.
        links.attackSpeed.Phrase = Decimals.Write(stats.attack_speed, "0.00") + "s";
        links.criticalChance.Phrase = Decimals.Write(stats.crit_chance) + "%";
        links.criticalDamage.Phrase = Decimals.Write(stats.crit_damage);
        links.maxHealth.Phrase = Decimals.Write(stats.maxhealth);
        links.regeneration.Phrase = Decimals.Write(stats.regen) + "/s";
        links.xp_gain_bonus.Phrase = Decimals.Write(stats.exp_gain) + "%";

        Phrase Damage(DamageType type) => Decimals.Write(GetDamageStat(stats, type));

        void ShowArmor(Label label, ArmorType type)
        {
            var isUnmatching = stats.equipped_armor == ArmorType.Unmatching;
            // Armour of mixed types counts only in part. If the share were 0.5, a value of 20
            // would become 10 before it is shown.
            var value = GetArmorStat(stats, type) * (isUnmatching ? HeroDataAccessor.UnmatchingArmorShare : 1);
            label.Phrase = value == 0 ? "0" : Decimals.Write(value, "F1");
            // A value of zero is not highlighted.
            label.Color = value == 0 ? links.armor.Color : isUnmatching ? unmatching : matching;
        }
    }

    /// <summary>
    /// Gives 0 for a type that is not the hero's own, rather than failing.
    /// </summary>
    public static float GetDamageStat(CharacterStats stats, DamageType type) => stats.damage_type == type ? stats.damage : 0;
    /// <summary>
    /// A type that is missing from the table counts as 0.
    /// </summary>
    public static float GetArmorStat(CharacterStats stats, ArmorType type) => stats.armour_values_by_type.GetValueOrDefault(type);

    protected override void OnEnabled() => RedrawStatsValues(_accessSevice.choosedHeroId);
}
