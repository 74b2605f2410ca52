using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <param name="Icon">Name of a picture in content/art/icons.</param>
/// <param name="Name">Text below the icon.</param>
/// <param name="View">Visible while the tab is selected. Its canvases are its children.</param>
public sealed record MetaTab(string Icon, Phrase Name, SceneObject View);

/// <summary>The tabs at the lower edge of the map. The last one leads back to the map and is selected first.</summary>
static class MetaTabs
{
    const float Pitch = 122, Size = 70, RestSize = 1.4f;
    const int BehindAll = -2;

    public static IEnumerable<SceneObject> Build(params MetaTab[] tabs)
    {
        var swipes = new SwipeManager();
        var views = new MetaInterfaceView { swipeManager = swipes, defaultSprite = "interface/tab/normal", activeSprite = "interface/tab/chosen" };
        var row = tabs.Select((tab, place) => Tab(views, tab, new((place - (tabs.Length - 1) / 2f) * Pitch, 98), isLast: place == tabs.Length - 1)).ToArray();
        foreach (var tab in tabs[..^1]) tab.View.Active = false;
        var bar = Screen("Tabs", ScreenOrder.Level + 1, row);
        bar.Active = tabs.Length > 1;
        return
        [
            .. tabs.Select(static tab => tab.View),
            bar,
            new SceneObject("Views") { Components = { new Canvas { Order = BehindAll }, new HitArea(), swipes, views } },
        ];
    }

    /// <summary>Darkens the sea behind a view. It does not block swipes.</summary>
    public static SceneObject Dusk()
    {
        var dusk = Backdrop();
        dusk.Require<Image>().TakesPointer = false;
        return dusk;
    }

    static SceneObject Tab(MetaInterfaceView views, MetaTab tab, Vector2 place, bool isLast)
    {
        var glow = new SceneObject("Glow")
        {
            Scale = Vector3.Zero,
            Components =
            {
                new UIRect { Anchor = Anchors.Bottom, Pivot = Anchors.Center, AnchoredPosition = place, Size = new(230, 230) },
                new Image { Picture = "effects/rays", Color = Color.Hex("#ffe27a"), TakesPointer = false },
            },
        };
        // In the other tabs, the key for leaving leads back to the map.
        var button = new Button { Leaves = isLast };
        button.onClick.Add(() => views.ButtonClicked(button));
        views.buttons.Add(button);
        views.interfaces.Add(tab.View);
        views.glows.Add(glow.Require<UIRect>());
        var face = Area(new UIRect { Fills = true }, Icon(new UIRect { Size = new(Size * 0.62f, Size * 0.62f) }, tab.Icon));
        return Area(new UIRect { Fills = true }, glow, new SceneObject("Tab")
        {
            Scale = new(RestSize, RestSize, 1),
            Components =
            {
                new UIRect { Anchor = Anchors.Bottom, Pivot = Anchors.Center, AnchoredPosition = place, Size = new(Size, Size) },
                new Image { Picture = views.defaultSprite }, button, new OnButtonDownSoundPlayer { _soundProvider = Sounds.Button },
                new Liveliness { subject = face, growth = 1.15f },
            },
            Children =
            {
                face,
                Caption(new UIRect { AnchoredPosition = new(0, -Size / 2 - 11), Size = new(Pitch / RestSize, 22) }, tab.Name, Look.Small / RestSize),
            },
        });
    }
}
