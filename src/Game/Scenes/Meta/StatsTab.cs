using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The hero and his numbers.</summary>
static class StatsTab
{
    const float RowHeight = 60, ColumnWidth = 430;

    public static SceneObject Build()
    {
        var tab = Area(new UIRect { Fills = true }, Hero());
        Label Row(int column, float row, string name, string icon)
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
                maxHealth = Row(0, 0, "Health", "heart"), regeneration = Row(0, 1, "Healing", "healing"),
                armor = Row(0, 2, "Armour", "armor"), lightBonus = Row(0, 3, "Light armour", "vest"),
                middleBonus = Row(0, 4, "Middle armour", "mail"), heavyBonus = Row(0, 5, "Heavy armour", "breastplate"),
                criticalChance = Row(0, 6, "Critical chance", "clover"), criticalDamage = Row(0, 7, "Critical damage", "burst"), xp_gain_bonus = Row(0, 8, "Experience", "star"),
                attackSpeed = Row(1, 0, "Between blows", "bolt"), damageBonus = Row(1, 1, "Damage bonus", "sword"),
                choppingDMG = Row(1, 2, "Chopping damage", "axe"), piercingDMG = Row(1, 3, "Piercing damage", "spear"), crushingDMG = Row(1, 4, "Crushing damage", "mace"),
                naturalDMG = Row(1, 5, "Natural damage", "thorns"), holyDMG = Row(1, 6, "Holy damage", "bell"), shadowDMG = Row(1, 7, "Shadow damage", "shadow"),
            },
        });
        return tab;
    }

    static SceneObject Hero() => Area(new UIRect { AnchoredPosition = new(-470, -190), Size = new(300, 400) },
        Picture(new UIRect { AnchoredPosition = new(0, -6), Size = new(300, 60) }, "effects/shadow"),
        HeroFigure.Build(106));
}
