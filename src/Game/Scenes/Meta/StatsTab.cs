/*
 * Lays out the hero's figure beside two columns of stats and connects the labels to PlayerStatsUI.
 * The local function Row both adds a plate to the tab and returns the label for its value, so
 * filling the links also builds the table. The values begin empty, and PlayerStatsUI gets the
 * labels to write to.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The hero and his stats.</summary>
static class StatsTab
{
    const float RowHeight = 60, ColumnWidth = 430;

    public static SceneObject Build()
    {
        var tab = Area(new UIRect { Fills = true }, Hero());
        // The stat's key chooses the icon and, unless a name is given, also the phrase: "armor"
        // leads to "stat.armor". An unknown key therefore affects both.
        Label Row(int column, float row, string stat, Phrase? name = null)
        {
            // Column 0 is at x = -40 and column 1 at 410. Row 0 is at y = 232 and row 8 at -248.
            // Plates are 6 lower than the pitch, which leaves a gap.
            var place = new UIRect { AnchoredPosition = new(-40 + column * (ColumnWidth + 20), 232 - row * RowHeight), Size = new(ColumnWidth, RowHeight - 6) };
            var value = Caption(new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(-30, 0), Size = new(120, 44) }, "", Look.Body, TextAlign.Right);
            tab.Children.Add(Plate(place, Icon(new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(16, 0), Size = new(44, 44) }, HeroStat.Of(stat).Icon),
                Caption(
                    new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(72, 0), Size = new(230, 44) },
                    name ?? Phrase.Of($"stat.{stat}"),
                    Look.Small,
                    TextAlign.Left),
                value));
            return value.Require<Label>();
        }
        // The attack speed has its own name, because its phrase speaks of the time between blows.
        // Each pair of column and row must be used once, or plates overlap.
        tab.Add(new PlayerStatsUI
        {
            matching = Color.Hex("#a5dc6a"), unmatching = Color.Hex("#ff7d6e"),
            links = new()
            {
                maxHealth = Row(0, 0, "max_hp_bonus"), regeneration = Row(0, 1, "regeneration"),
                armor = Row(0, 2, "armor"), lightBonus = Row(0, 3, "armor_light_bonus"),
                middleBonus = Row(0, 4, "armor_middle_bonus"), heavyBonus = Row(0, 5, "armor_heavy_bonus"),
                criticalChance = Row(0, 6, "crit_chance"), criticalDamage = Row(0, 7, "crit_dmg"), xp_gain_bonus = Row(0, 8, "xp_gain_bonus"),
                attackSpeed = Row(1, 0, "attack_speed", Phrase.Of("hero.between-blows")),
                damageBonus = Row(1, 1, "damage_bonus"),
                choppingDMG = Row(1, 2, "choppingDMG"), piercingDMG = Row(1, 3, "piercingDMG"), crushingDMG = Row(1, 4, "crushingDMG"),
                naturalDMG = Row(1, 5, "naturalDMG"), holyDMG = Row(1, 6, "holyDMG"), shadowDMG = Row(1, 7, "shadowDMG"),
            },
        });
        return tab;
    }

    /// <summary>
    /// The figure stands to the left of the first column, with its shadow listed before it.
    /// </summary>
    static SceneObject Hero() => Area(new UIRect { AnchoredPosition = new(-470, -190), Size = new(300, 400) },
        Picture(new UIRect { AnchoredPosition = new(0, -6), Size = new(300, 60) }, "effects/shadow"),
        HeroFigure.Build(106));
}
