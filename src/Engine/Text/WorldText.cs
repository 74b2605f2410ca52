using System.Numerics;

namespace Fenholt.Engine;

/// <summary>A text in the world, such as a damage number or the sign of a building.</summary>
public sealed class WorldText : Renderer, IColored
{
    static readonly Color s_cream = Color.Hex("#fff1cf");
    static readonly Color s_plum = Color.Hex("#2a1a30");

    TextLayout? _layout;
    Wording _wording = new();

    public WorldText() => Layer = SortingLayer.UI;

    public Phrase Phrase
    {
        get => _wording.Phrase;
        set
        {
            _wording.Phrase = value;
            Arrange();
        }
    }

    /// <summary>The text in the current language. A plain string that is set here is the same in every language.</summary>
    public string Text { get => _wording.In(Spoken); set => Phrase = value; }

    /// <summary>Sizes are in world units.</summary>
    public TextStyle Style
    {
        get;
        set
        {
            field = value;
            Arrange();
        }
    } = new() { Size = 0.6f };

    public Color Color { get; set; } = s_cream;
    public Color Outline { get; set; } = s_plum;

    public override Rect LocalBounds => Rect.Around(Vector2.Zero, _layout?.Size ?? default);

    internal override void JoinSystem(World world)
    {
        if (_layout is null)
        {
            _layout = new TextLayout(world.Drawing.Fonts);
            Arrange();
        }
        base.JoinSystem(world);
    }

    protected internal override void Draw(QuadBatch quads)
    {
        if (!_wording.IsIn(Spoken)) Arrange();
        var surface = quads.SurfaceOf(Transform);
        // On a figure that faces left, the text must not be mirrored.
        if (Transform.Scale.X < 0) surface = surface.Then(Matrix3x2.CreateScale(-1, 1));
        _layout?.Draw(quads, surface, Vector2.Zero, Color, Outline);
    }

    void Arrange()
    {
        _layout?.Set(Text, Style);
        ForgetBounds();
    }
}
