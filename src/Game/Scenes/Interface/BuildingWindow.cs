using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>What a building is good for.</summary>
static class BuildingWindow
{
    static readonly List<BuildingIconConfig> s_buildings =
    [
        About(DataStrings.Structures.townHall, "town-hall-1", 0.9f, "The heart of the settlement: if it falls, the day is lost.\nEach level makes room for more pigs, and other buildings can grow no further than it has."),
        About(DataStrings.Structures.barricade, "barricade-1", 1.1f, "Holds up whoever comes from outside. Pigs defend it at night, and archers can stand on it."),
        About(DataStrings.Structures.tower, "tower-1", 0.8f, "Archers see further from up here, and nothing on the ground can reach them."),
        About(DataStrings.Structures.tent, "tent-1", 1.1f, "Room for two more pigs, and for another two when it grows."),
        About(DataStrings.Structures.pitchforkProd, "fork-maker-1", 1, "One woodcutter inside makes pitchforks.\nSend another one in: he comes out as a farm worker."),
        About(DataStrings.Structures.archery, "archery-1", 1, "One woodcutter inside makes bows, or crossbows if you choose them.\nSend another one in: he comes out as an archer or a crossbowman."),
        About(DataStrings.Structures.forge, "forge-1", 1, "One woodcutter inside makes shields.\nSend another one in: he comes out as a shield carrier. It also widens the town."),
        About(DataStrings.Structures.workshop, "workshop-1", 1, "One woodcutter inside makes flamethrowers.\nSend another one in: he comes out as somebody whom monsters fear."),
        About(DataStrings.Structures.recycler, "bath-house-1", 1, "Whoever has a trade washes it off here and is a woodcutter again."),
    ];

    /// <param name="screens">Shows the level again when the window closes.</param>
    public static BuildingInfoWindow Build(GameUIController screens)
    {
        var name = Ribbon(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, 44), Size = new(620, 100) }, "");
        var (back, front) = (Layer(), Layer());
        var icon = new BuildingIcon { back = back.Require<Image>(), front = front.Require<Image>() };
        var purpose = Text(new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(-80, 20), Size = new(470, 320) }, "");
        var panel = Window(new UIRect { Size = new(1000, 560) }, "",
            new SceneObject("Building") { Components = { new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(76, 10), Size = new(340, 340) }, icon }, Children = { back, front } },
            purpose, name,
            Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 64), Size = new(280, 92) }, "Back", screens.SwitchToGameplay, leaves: true));
        var screen = Screen("Building", ScreenOrder.Question, Backdrop(), panel);
        screen.Active = false;
        var window = new BuildingInfoWindow
        {
            window = screen, buildingName = name.GetBelow<Label>(includeInactive: true)!, purpose = purpose.Require<Label>(), buildingIcon = icon, iconBuildingsVisuals = s_buildings,
        };
        _ = new SceneObject("Building window") { Components = { window }, Children = { screen } };
        return window;
    }

    static SceneObject Layer() => Picture(new UIRect { Fills = true }, "white");

    static BuildingIconConfig About(string type, string figure, float size, string description) => new()
    {
        _building_id = type, _front = $"buildings/{figure}/whole", _back = $"buildings/{figure}/back", _scaleCoef = size, description = description,
    };
}
