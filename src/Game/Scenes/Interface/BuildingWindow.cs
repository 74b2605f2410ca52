using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>What a building is good for.</summary>
static class BuildingWindow
{
    /// <param name="screens">Shows the level again when the window closes.</param>
    public static BuildingInfoWindow Build(GameUIController screens)
    {
        var name = Ribbon(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, 44), Size = new(620, 100) }, "");
        var (back, front) = (Layer(), Layer());
        var icon = new BuildingIcon { back = back.Require<Image>(), front = front.Require<Image>() };
        var purpose = Text(new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(-80, 20), Size = new(470, 320) }, "");
        var panel = Window(new UIRect { Size = new(1000, 560) }, "",
            new SceneObject("Building")
            {
                Components = { new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(76, 10), Size = new(340, 340) }, icon },
                Children = { back, front },
            },
            purpose, name,
            Button(
                new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 64), Size = new(280, 92) },
                Phrase.Of("common.back"),
                screens.SwitchToGameplay,
                leaves: true));
        var screen = Screen("Building", ScreenOrder.Question, Backdrop(), panel);
        screen.Active = false;
        var window = new BuildingInfoWindow
        {
            window = screen,
            buildingName = name.GetBelow<Label>(includeInactive: true)!,
            purpose = purpose.Require<Label>(),
            buildingIcon = icon,
            iconBuildingsVisuals = [.. BuildingTemplates.Kinds.Select(Portrait)],
        };
        _ = new SceneObject("Building window") { Components = { window }, Children = { screen } };
        return window;
    }

    static SceneObject Layer() => Picture(new UIRect { Fills = true }, "white");

    static BuildingIconConfig Portrait(BuildingKind kind) => new()
    {
        _building_id = kind.Type,
        _front = $"{kind.Figures[0]}/whole",
        _back = $"{kind.Figures[0]}/back",
        _scaleCoef = kind.PortraitSize,
        name = kind.Name,
        description = kind.About,
    };
}
