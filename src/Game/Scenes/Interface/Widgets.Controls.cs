/*
 * Builds the controls that the player can press, drag or open, and the gauges that show progress.
 * Buttons pass through the private Pressable, which adds the handler and the click sound, and then
 * through Control, which puts frame, selectable and growth on one object. Toggle, Slider and
 * DropDown go to Control directly and so get no click sound there. Bar and Ring share Gauge and
 * hand their fill image back to the caller. OptionList is not called here: DropDown passes it on
 * as a delegate that builds the open list.
 */
namespace Fenholt.Scenes;

public static partial class Widgets
{
    const float OptionHeight = 70, NameWidth = 114;
    /// <summary>
    /// Added to the order of the canvas above the drop-down, so that the open list is drawn over
    /// the window it belongs to.
    /// </summary>
    const int OpenListOrder = 5;

    /// <summary>Suits a height of about 90.</summary>
    public static SceneObject Button(UIRect place, Phrase text, Action? onClick = null, bool leaves = false) =>
        Pressable("Button", "interface/button", place, new Button { Looks = "interface/button", Leaves = leaves }, onClick,
            Caption(new UIRect { Fills = true, AnchoredPosition = new(0, 4), Size = new(-56, -16) }, text, Look.Body));

    /// <summary>Suits a size of about 100 x 100. The icon is one of content/art/icons.</summary>
    /// <param name="name">Text below the button.</param>
    public static SceneObject RoundButton(UIRect place, string icon, Action? onClick = null, bool leaves = false, Phrase? name = null) =>
        Pressable("Round button", "interface/round-button", place, new Button { Looks = "interface/round-button", Leaves = leaves }, onClick,
            [
                Icon(new UIRect { AnchorMin = new(0.24f, 0.24f), AnchorMax = new(0.76f, 0.76f), Size = Vector2.Zero }, icon),
                .. name is null ? [] : (SceneObject[])[NameBelow(name)],
            ]);

    /// <summary>The text below a button with a picture.</summary>
    public static SceneObject NameBelow(Phrase name) =>
        Caption(
            new UIRect { AnchorMin = Anchors.Bottom, AnchorMax = Anchors.Bottom, Pivot = Anchors.Top, AnchoredPosition = new(0, 9), Size = new(NameWidth, 32) },
            name,
            Look.Small);

    /// <summary>The close button in the corner of a panel.</summary>
    /// <param name="leaves">Whether the key for leaving also presses it.</param>
    public static SceneObject CloseButton(Action? onClick = null, bool leaves = true) =>
        RoundButton(
            new UIRect { AnchorMin = Anchors.TopRight, AnchorMax = Anchors.TopRight, AnchoredPosition = new(-12, -34), Size = new(92, 92) },
            "close",
            onClick,
            leaves);

    /// <summary>Removes the click sound, for buttons whose owner plays another one.</summary>
    public static SceneObject Quiet(SceneObject button)
    {
        // Finds the player that Pressable adds. A control without one comes back unchanged, and
        // the result is the same object, so the call can wrap a button inside a tree.
        button.Get<OnButtonDownSoundPlayer>()?.Destroy();
        return button;
    }

    /// <summary>A button with any frame and content, such as a card or a slot.</summary>
    public static SceneObject Pressable(UIRect place, string frame, Action? onClick = null, params SceneObject[] children) =>
        Pressable("Pressable", frame, place, new Button(), onClick, children);

    /// <summary>Suits a size of 150 x 80.</summary>
    public static SceneObject Toggle(UIRect place, Action<bool>? onChange = null)
    {
        // The "on" picture is both the toggle's mark and a child that covers the "off" frame, so
        // the toggle can switch between the two looks by its mark alone.
        var on = Picture(new UIRect { Fills = true }, "interface/toggle/on");
        var toggle = new Toggle { Mark = on };
        if (onChange is not null) toggle.onValueChanged.Add(onChange);
        return Control("Toggle", "interface/toggle/off", place, toggle, on);
    }

    /// <summary>Suits a height of 60.</summary>
    public static SceneObject Slider(UIRect place, float min, float max, bool wholeNumbers = false)
    {
        // The knob's way is this much narrower than the track, 22 at each end. On a slider 420
        // wide the way is 376, which keeps the middle of the knob off the rounded ends.
        const float KnobRoom = 44;
        var knob = new UIRect { Size = new(200, 60) };
        var fill = new Image { Picture = "interface/bar/fill", Color = Look.Gold, Fill = FillKind.Across, EdgeScale = 0.6f, TakesPointer = false };
        // The slider holds the very knob and fill that are placed in the children below. Separate
        // instances there would leave the visible parts still while the value changes.
        var slider = new Slider { Min = min, Max = max, WholeNumbers = wholeNumbers, Knob = knob, Fill = fill };
        return Control("Slider", "interface/slider/track", place, slider,
            new SceneObject("Fill") { Components = { new UIRect { Fills = true, Size = new(-16, -22) }, fill } },
            new SceneObject("Way")
            {
                Components = { new UIRect { Fills = true, Size = new(-KnobRoom, 0) } },
                Children = { new SceneObject("Knob") { Components = { knob, new Image { Picture = "interface/slider/knob", TakesPointer = false } } } },
            });
    }

    /// <summary>Opens a list of options below itself.</summary>
    public static SceneObject DropDown(UIRect place, IEnumerable<Phrase> options)
    {
        // Starts empty; the DropDown gets its label to show the chosen option. The text is
        // narrowed by 90 and moved left by 14 to make room for the arrow sign at the right.
        var caption = Text(new UIRect { Fills = true, AnchoredPosition = new(-14, 2), Size = new(-90, -20) }, "");
        var dropDown = new DropDown { Caption = caption.Require<Label>(), List = OptionList };
        dropDown.Options.AddRange(options);
        return Control("Drop-down", "interface/key/normal", place, dropDown, caption,
            Text(new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(-24, 2), Size = new(40, 60) }, "▾", Look.Large, TextAlign.Center));
    }

    /// <summary>Shows a part of higher content, which can be scrolled. Add elements to the child "Content", which grows with them.</summary>
    public static SceneObject Scroll(UIRect place, float spacing, params SceneObject[] children)
    {
        // Spans the width at the top edge with no height of its own. The pivot is at the top, so
        // the content grows downwards as the stack gets longer. The ScrollView needs this same
        // instance to move it.
        var content = new UIRect { AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopRight, Pivot = Anchors.Top, Size = Vector2.Zero };
        return new SceneObject("Scroll")
        {
            Components = { place, new HitArea(), new ClipArea(), new ScrollView { Content = content } },
            Children = { new SceneObject("Content") { Components = { content, new VerticalStack { Spacing = spacing } }, Children = { children } } },
        };
    }

    /// <summary>A progress bar with a height of 56. Set the fill's FillAmount.</summary>
    public static SceneObject Bar(UIRect place, Color color, out Image fill)
    {
        // The caller needs this image to set the progress later, because the returned object is
        // the whole bar with its track.
        fill = new Image { Picture = "interface/bar/fill", Color = color, Fill = FillKind.Across, TakesPointer = false };
        return Gauge("Bar", "interface/bar/track", place, fill);
    }

    /// <summary>A round progress bar. It fills clockwise from the top.</summary>
    public static SceneObject Ring(UIRect place, Color color, out Image fill)
    {
        fill = new Image { Picture = "interface/ring/fill", Color = color, Fill = FillKind.Round, TakesPointer = false };
        return Gauge("Ring", "interface/ring/track", place, fill);
    }

    /// <summary>
    /// The fill covers the whole track and shows progress through its FillAmount, not through its
    /// size. Neither picture takes the pointer, so a gauge does not block what lies behind it.
    /// </summary>
    static SceneObject Gauge(string name, string track, UIRect place, Image fill) => new(name)
    {
        Components = { place, new Image { Picture = track, TakesPointer = false } },
        Children = { new SceneObject("Fill") { Components = { new UIRect { Fills = true }, fill } } },
    };

    /// <summary>
    /// Builds the open list. The function pick receives an index into dropDown.Options, or -1 if
    /// the player closes the list without a choice.
    /// </summary>
    static SceneObject OptionList(DropDown dropDown, Action<int> pick)
    {
        var options = new List<SceneObject>();
        Selectable? present = null;
        for (var i = 0; i < dropDown.Options.Count; i++)
        {
            // Empty phrases get no row, but the others keep their index. With the options A,
            // empty, B, the button for B is the second row, at -18 - 1 * 70 = -88, and still picks
            // 2.
            if (dropDown.Options[i] == Phrase.Empty) continue;
            // A copy for the handler. The loop variable is shared by all rounds, so handlers that
            // captured it would pick the final count.
            var option = i;
            options.Add(Button(new UIRect
            {
                AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopRight, Pivot = Anchors.Top,
                AnchoredPosition = new(0, -18 - options.Count * OptionHeight), Size = new(-36, OptionHeight),
            }, dropDown.Options[i], () => pick(option)));
            options[^1].Require<Image>().EdgeScale = 0.6f;
            // If the present value belongs to an empty phrase, this stays null, and WindowEntrance
            // selects the first usable option instead. It passes over the "Outside" button because
            // that one leaves.
            if (option == dropDown.Value) present = options[^1].Require<Button>();
        }
        // "Outside" comes before the plate and therefore lies behind it, so that presses on an
        // option do not reach it. The plate has a margin of 18 above and below the rows: three
        // options need 3 * 70 + 36 = 246.
        return new SceneObject("Options")
        {
            Components =
            {
                new UIRect { Fills = true }, new Canvas { Order = dropDown.Object.GetAbove<Canvas>()!.Order + OpenListOrder },
                new WindowEntrance { first = present, springs = false },
            },
            Children =
            {
                new SceneObject("Outside")
                {
                    // Far larger than the screen, so a press beside the list closes it. Because it
                    // leaves, the key for leaving does the same.
                    Components = { new UIRect { Size = new(10000, 10000) }, new HitArea(), new Button { Leaves = true, onClick = { () => pick(-1) } } },
                },
                Plate(new UIRect
                {
                    AnchorMin = Anchors.BottomLeft, AnchorMax = Anchors.BottomRight, Pivot = Anchors.Top,
                    AnchoredPosition = new(0, 8), Size = new(0, options.Count * OptionHeight + 36),
                }, [.. options]),
            },
        };
    }

    /// <summary>
    /// The handler is optional; without one, the button still makes its sound and grows. Quiet
    /// relies on the sound player being on the control's own object.
    /// </summary>
    static SceneObject Pressable(string name, string frame, UIRect place, Button button, Action? onClick, params SceneObject[] children)
    {
        if (onClick is not null) button.onClick.Add(onClick);
        var control = Control(name, frame, place, button, children);
        control.Add(new OnButtonDownSoundPlayer { _soundProvider = Sounds.Button });
        return control;
    }

    /// <summary>
    /// Image and selectable share one object, which lets callers reach both with Require, as
    /// OptionList does for the edge scale and the button. The children are drawn over the frame.
    /// </summary>
    static SceneObject Control(string name, string frame, UIRect place, Selectable control, params SceneObject[] children) => new(name)
    {
        // Controls without a highlighted picture grow more, so that the player notices it.
        Components = { place, new Image { Picture = frame }, control, new Liveliness { growth = control.Looks.Length > 0 ? 1.04f : 1.1f } },
        Children = { children },
    };
}
