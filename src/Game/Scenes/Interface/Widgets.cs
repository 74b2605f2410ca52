namespace Fenholt.Scenes;

/// <summary>
/// The interface's frames, texts and pictures. Each takes its place first and what stands in it last,
/// so that a window reads like its drawing.
/// </summary>
public static partial class Widgets
{
    const float RibbonHeight = 100, RibbonOverlap = 14;

    /// <summary>
    /// Covers the screen, in one of <see cref="ScreenOrder"/>. On squarer screens than usual its elements stand closer and are a little smaller.
    /// </summary>
    public static SceneObject Screen(string name, int order, params SceneObject[] children) => new(name)
    {
        Components = { new Canvas { Order = order }, new CanvasAspectMatchChanger { _squareAspect = 0.35f } },
        Children = { children },
    };

    /// <summary>An area that shows nothing itself.</summary>
    public static SceneObject Area(UIRect place, params SceneObject[] children) => new("Area")
    {
        Components = { place },
        Children = { children },
    };

    /// <summary>Darkens what is behind a window and keeps the pointer from it.</summary>
    public static SceneObject Backdrop() => new("Backdrop")
    {
        Components = { new UIRect { Fills = true }, new Image { Color = Look.Dimming } },
    };

    /// <summary>Parchment in a wooden frame; a title stands on a ribbon across its upper edge.</summary>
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

    /// <summary>A panel that takes over: it springs up, and keys and gamepad work on its controls.</summary>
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

    /// <summary>Dark, for counters over the scene.</summary>
    public static SceneObject Plate(UIRect place, params SceneObject[] children) => Framed("Plate", "interface/plate", place, children);

    /// <summary>A wooden frame for one item.</summary>
    public static SceneObject Slot(UIRect place, params SceneObject[] children) => Framed("Slot", "interface/slot", place, children);

    public static SceneObject Card(UIRect place, params SceneObject[] children) => Framed("Card", "interface/card", place, children);

    /// <summary>A text on parchment.</summary>
    public static SceneObject Text(UIRect place, Phrase text, float size = Look.Body, TextAlign align = TextAlign.Left) => new("Text")
    {
        Components = { place, new Label { Phrase = text, FontSize = size, Align = align, Color = Look.Brown, Wraps = true } },
    };

    /// <summary>A line low on a window, for whoever wants to know more.</summary>
    /// <param name="writer">Finds its words.</param>
    public static SceneObject FinePrint(Vector2 place, Component writer) => new("Fine print")
    {
        Components =
        {
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = place, Size = new(740, 30) },
            new Label { FontSize = Look.Small, Color = Look.Faded }, writer,
        },
    };

    /// <summary>A text over the scene, on dark plates and on buttons.</summary>
    public static SceneObject Caption(UIRect place, Phrase text, float size = Look.Body, TextAlign align = TextAlign.Center) => new("Caption")
    {
        Components = { place, new Label { Phrase = text, FontSize = size, Align = align, Color = Look.Cream, Outline = Look.Plum } },
    };

    /// <param name="name">One of content/art/icons.</param>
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
