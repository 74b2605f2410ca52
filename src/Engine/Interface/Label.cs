using System.Numerics;

namespace Fenholt.Engine;

/// <summary>A text within its element's rectangle. It is drawn smaller if it does not fit, so that long translations have room.</summary>
public sealed class Label : Graphic
{
    /// <summary>The smallest fraction of the font size that can still be read.</summary>
    const float SmallestShare = 0.4f;

    TextLayout? _layout, _tight;
    (string Text, TextStyle Style, Rect Room) _tightFor;
    float _tightShare;
    Wording _wording = new();

    public Label() => TakesPointer = false;

    public Phrase Phrase { get => _wording.Phrase; set => _wording.Phrase = value; }

    /// <summary>The text in the current language. A plain string that is set here is the same in every language.</summary>
    public string Text { get => _wording.In(Spoken); set => Phrase = value; }
    public float FontSize { get; set; } = 32;
    public TextAlign Align { get; set; } = TextAlign.Center;

    /// <summary>The vertical position of the text in a higher rectangle: 0 at the bottom, 1 at the top.</summary>
    public float Height { get; set; } = 0.5f;

    /// <summary>Breaks long lines at the rectangle's sides.</summary>
    public bool Wraps { get; set; }
    public float LineSpacing { get; set; } = 1;

    /// <summary>An outline around the letters, for text over the scene. Clear: none.</summary>
    public Color Outline { get; set; } = Color.Clear;

    /// <summary>The size of the text if it does not have to shrink.</summary>
    public Vector2 PreferredSize => Arranged.Size;

    TextLayout Arranged
    {
        get
        {
            _layout ??= new TextLayout(World.Drawing.Fonts);
            _layout.Set(Text, StyleFor(Area.Width));
            return _layout;
        }
    }

    TextStyle StyleFor(float width) => new() { Size = FontSize, Align = Align, Width = Wraps ? width : 0, LineSpacing = LineSpacing };

    /// <summary>The layout and the scale at which it fits. Smaller letters let lines break elsewhere, so each size is laid out again.</summary>
    (TextLayout Layout, float Share) Fit()
    {
        var (layout, room) = (Arranged, Area.Rect);
        if (Wraps && IsTight(layout, 1))
        {
            if (_tightFor != (Text, StyleFor(room.Width), room))
            {
                _tightFor = (Text, StyleFor(room.Width), room);
                _tight ??= new TextLayout(World.Drawing.Fonts);
                _tightShare = 1;
                do
                {
                    _tightShare -= 0.05f;
                    _tight.Set(Text, StyleFor(room.Width / _tightShare));
                }
                while (IsTight(_tight, _tightShare) && _tightShare > SmallestShare);
            }
            return (_tight!, room.Height > 0 ? MathF.Min(_tightShare, room.Height / _tight!.Size.Y) : _tightShare);
        }
        return (layout, room.Width > 0 && layout.Size.X > 0 ? MathF.Min(1, room.Width / layout.Size.X) : 1);

        bool IsTight(TextLayout text, float share) => text.BreaksWords || room.Height > 0 && text.Size.Y * share > room.Height;
    }

    /// <summary>The area that the text covers, and its scale.</summary>
    public (Rect Place, float Share) Written
    {
        get
        {
            var (layout, share) = Fit();
            return (PlaceOf(layout.Size * share), share);
        }
    }

    protected internal override void Draw(QuadBatch quads)
    {
        var (layout, fit) = Fit();
        var size = layout.Size * fit;
        if (size.X <= 0) return;
        var middle = PlaceOf(size).Center;
        var surface = quads.SurfaceOf(Transform);
        if (fit < 1) surface = surface.MovedBy(middle.X, middle.Y).Then(Matrix3x2.CreateScale(fit));
        layout.Draw(quads, surface, fit < 1 ? Vector2.Zero : middle, Color, Outline);
    }

    Rect PlaceOf(Vector2 size)
    {
        var area = Area.Rect;
        var x = Align switch { TextAlign.Left => area.Left, TextAlign.Right => area.Right - size.X, _ => area.Center.X - size.X / 2 };
        return new Rect(x, area.Bottom + (area.Height - size.Y) * Height, size.X, size.Y);
    }
}
