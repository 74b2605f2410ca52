namespace Fenholt.Scenes;

/// <summary>
/// The frames, texts and pictures of the interface. All methods take the position first and the content last, so that the code of a window has
/// the structure of the window.
/// </summary>
public static partial class Widgets
{
    const float RibbonHeight = 100, RibbonOverlap = 14;

    /// <summary>
    /// A canvas that covers the screen, with one of the orders in <see cref="ScreenOrder"/>. On less wide screens, its elements are a little
    /// smaller and closer together.
    /// </summary>
    public static SceneObject Screen(string name, int order, params SceneObject[] children) => new(name)
    {
        Components = { new Canvas { Order = order }, new CanvasAspectMatchChanger { _squareAspect = 0.35f } },
        Children = { children },
    };

    /// <summary>An invisible area.</summary>
    public static SceneObject Area(UIRect place, params SceneObject[] children) => new("Area")
    {
        Components = { place },
        Children = { children },
    };

    /// <summary>Darkens everything behind a window and blocks the pointer.</summary>
    public static SceneObject Backdrop() => new("Backdrop")
    {
        Components = { new UIRect { Fills = true }, new Image { Color = Look.Dimming } },
    };

    /// <summary>Parchment in a wooden frame. The title is on a ribbon across the upper edge.</summary>
    public static SceneObject Panel(UIRect place, Phrase? title = null, params SceneObject[] children)
    {
        var panel = Framed("Panel", "interface/panel", place, children);
        if (title is not null && title != Phrase.Empty)
            panel.Children.Add(Ribbon(
                new UIRect
                {
                    AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopRight, Pivot = Anchors.Top,
                    AnchoredPosition = new(0, RibbonOverlap + 30), Size = new(-110, RibbonHeight),
                },
                title));
        return panel;
    }

    /// <summary>A panel that opens with an animation and takes the selection for keys and gamepad.</summary>
    public static SceneObject Window(UIRect place, Phrase title, params SceneObject[] children)
    {
        var window = Panel(place, title, children);
        window.Add(new WindowEntrance());
        return window;
    }

    public static SceneObject Ribbon(UIRect place, Phrase title) => Framed("Ribbon", "interface/ribbon", place,
        Caption(
            new UIRect { AnchorMax = Anchors.TopRight, AnchorMin = Anchors.BottomLeft, AnchoredPosition = new(0, 8), Size = new(-160, -30) },
            title,
            Look.Title));

    /// <summary>A dark plate for counters and captions on the scene.</summary>
    public static SceneObject Plate(UIRect place, params SceneObject[] children) => Framed("Plate", "interface/plate", place, children);

    /// <summary>A wooden frame for one item.</summary>
    public static SceneObject Slot(UIRect place, params SceneObject[] children) => Framed("Slot", "interface/slot", place, children);

    public static SceneObject Card(UIRect place, params SceneObject[] children) => Framed("Card", "interface/card", place, children);

    /// <summary>A text on parchment.</summary>
    public static SceneObject Text(UIRect place, Phrase text, float size = Look.Body, TextAlign align = TextAlign.Left) => new("Text")
    {
        Components = { place, new Label { Phrase = text, FontSize = size, Align = align, Color = Look.Brown, Wraps = true } },
    };

    /// <summary>A small line at the bottom of a window for additional information.</summary>
    /// <param name="writer">Sets the text.</param>
    public static SceneObject FinePrint(Vector2 place, Component writer) => new("Fine print")
    {
        Components =
        {
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = place, Size = new(740, 30) },
            new Label { FontSize = Look.Small, Color = Look.Faded }, writer,
        },
    };

    /// <summary>A text for the scene, dark plates and buttons.</summary>
    public static SceneObject Caption(UIRect place, Phrase text, float size = Look.Body, TextAlign align = TextAlign.Center) => new("Caption")
    {
        Components = { place, new Label { Phrase = text, FontSize = size, Align = align, Color = Look.Cream, Outline = Look.Plum } },
    };

    /// <param name="name">Name of a picture in content/art/icons.</param>
    public static SceneObject Icon(UIRect place, string name) => Picture(place, $"icons/{name}");

    public static SceneObject Picture(UIRect place, string picture) => new("Picture")
    {
        Components = { place, new Image { Picture = picture, KeepsAspect = true, TakesPointer = false } },
    };

    public static SceneObject Framed(string name, string frame, UIRect place, params SceneObject[] children) => new(name)
    {
        Components = { place, new Image { Picture = frame } },
        Children = { children },
    };
}
