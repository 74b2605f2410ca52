using System.Numerics;

namespace Fenholt.Engine;

/// <summary>A text within its element's rectangle. One that does not fit is drawn smaller, so no translation spills over.</summary>
public sealed class Label : Graphic
{
    TextLayout? _layout;
    Wording _wording = new();

    public Label() => TakesPointer = false;

    public Phrase Phrase { get => _wording.Phrase; set => _wording.Phrase = value; }

    /// <summary>The words as they are read now. Set to a plain string, they are the same in every language.</summary>
    public string Text { get => _wording.In(Spoken); set => Phrase = value; }
    public float FontSize { get; set; } = 32;
    public TextAlign Align { get; set; } = TextAlign.Center;

    /// <summary>Where the text stands when the rectangle is higher: 0 at the bottom, 1 at the top.</summary>
    public float Height { get; set; } = 0.5f;

    /// <summary>Breaks long lines at the rectangle's sides.</summary>
    public bool Wraps { get; set; }
    public float LineSpacing { get; set; } = 1;

    /// <summary>A line around the letters, for text over the scene; clear: none.</summary>
    public Color Outline { get; set; } = Color.Clear;

    /// <summary>The room that the text would like to take.</summary>
    public Vector2 PreferredSize => Arranged.Size;

    TextLayout Arranged
    {
        get
        {
            _layout ??= new TextLayout(World.Drawing.Fonts);
            _layout.Set(Text, new TextStyle
            {
                Size = FontSize, Align = Align, Width = Wraps ? Area.Width : 0, LineSpacing = LineSpacing,
            });
            return _layout;
        }
    }

    protected internal override void Draw(QuadBatch quads)
    {
        var layout = Arranged;
        var (area, size) = (Area.Rect, layout.Size);
        if (size.X <= 0) return;
        var fit = area.Width > 0 ? MathF.Min(1, area.Width / size.X) : 1;
        if (Wraps && area.Height > 0) fit = MathF.Min(fit, area.Height / size.Y);
        size *= fit;
        var x = Align switch
        {
            TextAlign.Left => area.Left + size.X / 2,
            TextAlign.Right => area.Right - size.X / 2,
            _ => area.Center.X,
        };
        var y = area.Bottom + size.Y / 2 + (area.Height - size.Y) * Height;
        var surface = quads.SurfaceOf(Transform);
        if (fit < 1) surface = surface.MovedBy(x, y).Then(Matrix3x2.CreateScale(fit));
        layout.Draw(quads, surface, fit < 1 ? Vector2.Zero : new Vector2(x, y), Color, Outline);
    }
}
