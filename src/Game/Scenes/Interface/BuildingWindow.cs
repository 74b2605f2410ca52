/*
 * Assembles the window once and hands the parts whose content changes to a BuildingInfoWindow.
 * Build lays out the ribbon, icon, text and back button inside a screen that starts hidden, then
 * passes the labels, icon and button on as references. The same component receives a list of
 * portraits, one for each figure of each building kind, made by Portrait.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The window that explains a building. The game continues behind it, so hero, enemies and clock stay visible.</summary>
static class BuildingWindow
{
    /// <param name="screens">Returns to the game when the window closes.</param>
    public static BuildingInfoWindow Build(GameUIController screens)
    {
        var name = Ribbon(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, 44), Size = new(560, 100) }, "");
        var icon = new BuildingIcon();
        var purpose = Text(new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(-60, 40), Size = new(590, 260) }, "");
        var back = Button(
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 40), Size = new(260, 80) },
            Phrase.Of("common.back"),
            screens.SwitchToGameplay,
            leaves: true);
        var panel = Window(new UIRect { AnchoredPosition = new(0, 152), Size = new(960, 470) }, "",
            new SceneObject("Building") { Components = { new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(50, 32), Size = new(250, 250) }, icon } },
            purpose, name,
            back, KeyCap.Build(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(166, 54), Size = new(52, 52) }, "use"));
        var screen = Screen("Building", ScreenOrder.Question, LevelInventory.Leather(), LevelInventory.Clock(), LevelHud.Health(), panel);
        // Inactive from here on, which is why the lookup of the ribbon's label below has to
        // include inactive objects.
        screen.Active = false;
        var window = new BuildingInfoWindow
        {
            window = screen,
            buildingName = name.GetBelow<Label>(includeInactive: true)!,
            purpose = purpose.Require<Label>(),
            buildingIcon = icon,
            back = back.Require<Button>(),
            iconBuildingsVisuals =
            [
                .. BuildingKinds.All.SelectMany(static kind => kind.Figures.Select((figure, level) => Portrait(kind, figure, level + 1))),
            ],
        };
        // The component sits on an outer object and not on the screen itself, so hiding the screen
        // does not disable it.
        return new SceneObject("Building window") { Components = { window }, Children = { screen } }.Require<BuildingInfoWindow>();
    }

    /// <summary>
    /// Levels count from 1 while the index of a figure counts from 0: a kind with three figures
    /// gives levels 1, 2 and 3, which share one name and description.
    /// </summary>
    static BuildingIconConfig Portrait(BuildingKind kind, string figure, int level) => new()
    {
        building_id = kind.Type,
        _level = level,
        backSprite = new("Portrait", () => BuildingTemplates.Layer("Portrait", figure, 0, static _ => true)),
        name = kind.Name,
        description = kind.About,
    };
}
