/*
 * Builds the panel from the given rows when it is enabled and destroys it when it is disabled, so
 * Show and Hide only set the list and switch the component. A change of the screen size rebuilds
 * everything, because the layout is computed in pixels. The scroll position outlives the panel and
 * is restored by the next drawing. While the panel is open, each new selection is scrolled into
 * view.
 */
namespace Fenholt.Developer;

/// <summary>A column of cheats over the left quarter of the screen. It only exists while it is shown. Sizes are in centimetres.</summary>
public sealed class CheatsView : Component
{
    const float Share = 0.25f;

    public float _topOffset = 2;
    public float _buttonSpacingInCm = 0.5f;
    public Color _backgroundTint = new(0, 0, 0, 0.5f);

    /// <summary>Left, top, right and bottom.</summary>
    public Vector4 _scrollPanelMargin = Vector4.One;

    /// <summary>The sorting order of its canvas.</summary>
    public int order;

    Vector2 _scrollPosition;
    IReadOnlyList<ICheatView>? _cheatViews;
    AppHost _host = null!;
    SceneObject? _panel;
    UIRect? _content;
    ScrollView? _scroll;
    Vector2 _screenSize;
    Selectable? _selected;

    [Inject]
    void Construct(AppHost host) => _host = host;

    public void Show(IReadOnlyList<ICheatView> cheatViews)
    {
        // Must come before enabling, because Draw does nothing without a list.
        _cheatViews = cheatViews;
        Enabled = true;
    }

    public void Hide()
    {
        Enabled = false;
        _cheatViews = null;
    }

    protected override void OnEnabled() => Draw();
    protected override void OnDisabled() => Clear();

    protected override void OnFrame()
    {
        if (_screenSize != World.Drawing.ScreenSize)
        {
            Clear();
            Draw();
        }
        // Only a change of selection scrolls. Otherwise the list would be pulled back in every
        // frame while the player scrolls by hand.
        if (World.Interface.Selection.Now is { } now && now != _selected) Reveal(now);
    }

    void Draw()
    {
        if (_cheatViews is null) return;
        var screen = _screenSize = World.Drawing.ScreenSize;
        var (top, width) = (Pixels(_topOffset), screen.X * Share);
        var (left, above, right, below) = (
            Pixels(_scrollPanelMargin.X), Pixels(_scrollPanelMargin.Y), Pixels(_scrollPanelMargin.Z), Pixels(_scrollPanelMargin.W));
        // With 40 pixels to a centimetre and the default margins, a screen of 1920 by 1080 leaves
        // 400 by 920 for the rows.
        var inner = new Vector2(width - (left + right), screen.Y - top - (above + below));

        // Hangs from the top edge at the full width of the area, so its Y position is the distance
        // scrolled, which Reveal relies on.
        _content = new()
        {
            AnchorMin = Anchors.TopLeft, AnchorMax = Anchors.TopRight, Pivot = Anchors.Top, Size = Vector2.Zero,
            AnchoredPosition = _scrollPosition,
        };
        _scroll = new() { Content = _content };
        var rows = new SceneObject("Rows")
        {
            Components = { _content, new VerticalStack { Spacing = Pixels(_buttonSpacingInCm) } },
            Children = { _cheatViews.Select(view => view.OnComponentDraw(inner.X, _host.Display)) },
        };
        _panel = new("Cheats panel")
        {
            Components = { new Canvas { Order = order } },
            Children =
            {
                new SceneObject("Pixels")
                {
                    // Cancels the scaling of the canvas, so that one unit below this object is one
                    // pixel of the screen.
                    Scale = new(Canvas.SharedHeight / screen.Y, Canvas.SharedHeight / screen.Y, 1),
                    Components = { new UIRect { Anchor = Anchors.TopLeft, Size = screen } },
                    Children =
                    {
                        new SceneObject("Background")
                        {
                            Components =
                            {
                                new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(0, -top), Size = new(width, screen.Y - top) },
                                new Image { Color = _backgroundTint },
                            },
                        },
                        new SceneObject("Area")
                        {
                            Components =
                            {
                                new UIRect { Anchor = Anchors.TopLeft, AnchoredPosition = new(left, -top - above), Size = inner },
                                new HitArea(), new ClipArea(), _scroll,
                            },
                            Children = { rows },
                        },
                    },
                },
            },
        };
        Object.Scene!.Add(_panel);
        // Gives the keys a row to start from. It is noted as selected before OnFrame sees it, so
        // the restored scroll position is not changed by Reveal.
        _selected = rows.GetBelow<Selectable>();
        _selected?.Select();
    }

    void Clear()
    {
        if (_panel is null) return;
        // Read before the panel is destroyed. The content exists whenever the panel does, because
        // Draw creates both.
        _scrollPosition = _content!.AnchoredPosition;
        // The panel belongs to the scene and may already have been destroyed with it.
        if (_panel.Alive()) _panel.Destroy();
        _panel = null;
    }

    /// <summary>Scrolls to the selected row and its neighbours, because keys only reach visible rows.</summary>
    void Reveal(Selectable row)
    {
        _selected = row;
        // The selection can also be outside this list, and then there is nothing to scroll to.
        if (_content is null || row.Transform.Parent != _content.Transform || row.Object.Get<UIRect>() is not { } place) return;
        // Y points up, so the sign is turned to get the distance from the top. The reach covers
        // half the row, the gap and the whole neighbour, with half a row to spare.
        var (middle, reach) = (-place.AnchoredPosition.Y, 2 * place.Height + Pixels(_buttonSpacingInCm));
        var view = _scroll!.Content.Height - _scroll.Hidden;
        // Moves no further than needed. With middle 500, reach 100 and view 400, the offset must
        // be from 200 to 400, so 0 becomes 200. The maximum keeps the upper limit from falling
        // below the lower one in a short view, where Clamp would throw.
        var offset = Math.Clamp(_content.AnchoredPosition.Y, middle + reach - view, MathF.Max(middle + reach - view, middle - reach));
        // The normalized position is 1 at the top, so an offset of 200 with 400 hidden gives 0.5.
        // With nothing hidden, the division is avoided.
        if (_scroll.Hidden > 0) _scroll.NormalizedPosition = 1 - offset / _scroll.Hidden;
    }

    int Pixels(float cm) => _host.Display.CmToPixels(cm);
}
