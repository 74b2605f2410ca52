using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The hero and his numbers.</summary>
static class StatsTab
{
    const float RowHeight = 60, ColumnWidth = 430;

    public static SceneObject Build()
    {
        var tab = Area(new UIRect { Fills = true }, Hero());
        Label Row(int column, float row, Phrase name, string icon)
        {
            var place = new UIRect { AnchoredPosition = new(-40 + column * (ColumnWidth + 20), 232 - row * RowHeight), Size = new(ColumnWidth, RowHeight - 6) };
            var value = Caption(new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(-22, 0), Size = new(120, 44) }, "", Look.Body, TextAlign.Right);
            tab.Children.Add(Plate(place, Icon(new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(16, 0), Size = new(44, 44) }, icon),
                Caption(new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(72, 0), Size = new(230, 44) }, name, Look.Small, TextAlign.Left), value));
            return value.Require<Label>();
        }
        tab.Add(new PlayerStatsUI
        {
            links = new()
            {
                maxHealth = Row(0, 0, Phrase.Of("stat.max_hp_bonus"), "heart"), regeneration = Row(0, 1, Phrase.Of("stat.regeneration"), "healing"),
                armor = Row(0, 2, Phrase.Of("hero.armour"), "armor"), lightBonus = Row(0, 3, Phrase.Of("stat.armor_light_bonus"), "vest"),
                middleBonus = Row(0, 4, Phrase.Of("stat.armor_middle_bonus"), "mail"), heavyBonus = Row(0, 5, Phrase.Of("stat.armor_heavy_bonus"), "breastplate"),
                criticalChance = Row(0, 6, Phrase.Of("stat.crit_chance"), "clover"), criticalDamage = Row(0, 7, Phrase.Of("stat.crit_dmg"), "burst"), xp_gain_bonus = Row(0, 8, Phrase.Of("stat.xp_gain_bonus"), "star"),
                attackSpeed = Row(1, 0, Phrase.Of("hero.between-blows"), "bolt"), damageBonus = Row(1, 1, Phrase.Of("hero.damage-bonus"), "sword"),
                choppingDMG = Row(1, 2, Phrase.Of("stat.choppingDMG"), "axe"), piercingDMG = Row(1, 3, Phrase.Of("stat.piercingDMG"), "spear"), crushingDMG = Row(1, 4, Phrase.Of("stat.crushingDMG"), "mace"),
                naturalDMG = Row(1, 5, Phrase.Of("stat.naturalDMG"), "thorns"), holyDMG = Row(1, 6, Phrase.Of("stat.holyDMG"), "bell"), shadowDMG = Row(1, 7, Phrase.Of("stat.shadowDMG"), "shadow"),
            },
        });
        return tab;
    }

    static SceneObject Hero() => Area(new UIRect { AnchoredPosition = new(-470, -190), Size = new(300, 400) },
        Picture(new UIRect { AnchoredPosition = new(0, -6), Size = new(300, 60) }, "effects/shadow"),
        HeroFigure.Build(106));
}
