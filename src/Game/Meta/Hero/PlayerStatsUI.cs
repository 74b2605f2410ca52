using System.Globalization;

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
        if (_accessSevice.progress.getHero(heroID)?.stats is not { } stats) return;
        links.damageBonus.Text = Format($"{stats.damage_bonus:0.##}%");
        links.crushingDMG.Text = Damage(DamageType.Crushing);
        links.choppingDMG.Text = Damage(DamageType.Chopping);
        links.piercingDMG.Text = Damage(DamageType.Piercing);
        links.naturalDMG.Text = Damage(DamageType.Natural);
        links.holyDMG.Text = Damage(DamageType.Holy);
        links.shadowDMG.Text = Damage(DamageType.Shadow);
        links.armor.Text = Format($"{stats.armorSum:0.##}");
        ShowArmor(links.lightBonus, ArmorType.Light);
        ShowArmor(links.middleBonus, ArmorType.Medium);
        ShowArmor(links.heavyBonus, ArmorType.Heavy);
        links.attackSpeed.Text = Format($"{stats.attack_speed:0.00}s");
        links.criticalChance.Text = Format($"{stats.crit_chance:0.##}%");
        links.criticalDamage.Text = Format($"{stats.crit_damage:0.##}");
        links.maxHealth.Text = Format($"{stats.maxhealth:0.##}");
        links.regeneration.Text = Format($"{stats.regen:0.##}/s");
        links.xp_gain_bonus.Text = Format($"{stats.exp_gain:0.##}%");

        string Damage(DamageType type) => Format($"{GetDamageStat(stats, type):0.##}");

        void ShowArmor(Label label, ArmorType type)
        {
            var isUnmatching = stats.equipped_armor == ArmorType.Unmatching;
            var value = GetArmorStat(stats, type) * (isUnmatching ? HeroDataAccessor.UnmatchingArmorShare : 1);
            label.Text = value == 0 ? "0" : Format($"{value:F1}");
            // A value of zero is not highlighted.
            label.Color = value == 0 ? links.armor.Color : isUnmatching ? unmatching : matching;
        }
    }

    public static float GetDamageStat(CharacterStats stats, DamageType type) => stats.damage_type == type ? stats.damage : 0;
    public static float GetArmorStat(CharacterStats stats, ArmorType type) => stats.armour_values_by_type.GetValueOrDefault(type);

    protected override void OnEnabled() => RedrawStatsValues(_accessSevice.choosedHeroId);

    static string Format(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
