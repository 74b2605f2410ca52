using System.Numerics;
using System.Text;

namespace Fenholt.Engine;

public enum TextAlign { Left, Center, Right }

public readonly record struct TextStyle()
{
    /// <summary>The font size in units of the surface on which the text is drawn.</summary>
    public float Size { get; init; } = 26;
    public TextAlign Align { get; init; } = TextAlign.Center;

    /// <summary>Longer lines break between words. 0: never.</summary>
    public float Width { get; init; }
    public float LineSpacing { get; init; } = 1;
}

/// <summary>
/// A text with a position for each letter. Setting the same text again costs nothing,
/// so it can be set in every frame.
/// </summary>
public sealed class TextLayout(FontBook fonts)
{
    /// <summary>Text colours are made for light parchment. Outlined text is on a dark or golden background and needs brighter ones.</summary>
    const float ShineWithOutline = 1.45f;

    /// <summary>The fraction of a picture's height that is below the foot of the letters.</summary>
    const float PictureDepth = 0.15f;

    readonly List<TextItem> _items = [];
    readonly List<Placed> _placed = [];
    string _text = "";
    TextStyle _style;
    int _pixels;

    /// <summary>The size of the whole text.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>Whether a word is longer than a line.</summary>
    public bool BreaksWords { get; private set; }

    /// <summary>The number of letters and pictures, without blanks.</summary>
    internal int Length => _placed.Count;

    public void Set(string text, in TextStyle style)
    {
        if (text == _text && style == _style) return;
        (_text, _style, _pixels) = (text, style, 0);
        RichText.Read(text, style.Size, _items);
        Place();
    }

    /// <param name="middle">The centre of the text.</param>
    /// <param name="color">For letters without their own colour. Its alpha applies to everything.</param>
    /// <param name="outline">An outline around the letters, for text over the scene. Clear: none.</param>
    public void Draw(QuadBatch quads, in Surface surface, Vector2 middle, Color color, Color outline = default)
    {
        if (_placed.Count == 0 || color.A <= 0) return;
        Sharpen(FontBook.SizeFor(quads.PixelsPerUnit(surface.MovedBy(middle.X, middle.Y)) * _style.Size));
        if (outline.A > 0)
        {
            var edge = quads.Ink(new Paint { Tint = outline.WithAlpha(outline.A * color.A), Lit = 0 });
            foreach (var item in _placed)
                if (item.Outline is { } sprite)
                    quads.Add(sprite, surface, item.Around(sprite, middle), edge);
        }
        var plain = quads.Ink(new Paint { Tint = color, Lit = 0 });
        var picture = quads.Ink(new Paint { Tint = Color.White.WithAlpha(color.A), Lit = 0 });
        var shine = outline.A > 0 ? ShineWithOutline : 1;
        foreach (var item in _placed)
        {
            if (item.Sprite is not { } sprite) continue;
            var ink = item.Picture is not null ? picture
                : item.Color is { } own ? quads.Ink(new Paint { Tint = (own * shine).Clamped.WithAlpha(own.A * color.A), Lit = 0 })
                : plain;
            quads.Add(sprite, surface, item.Around(sprite, middle), ink);
        }
    }

    void Sharpen(int pixels)
    {
        if (pixels == _pixels) return;
        _pixels = pixels;
        for (var i = 0; i < _placed.Count; i++)
        {
            var item = _placed[i];
            if (item.Picture is not null) continue;
            var size = item.Size == _style.Size ? pixels : FontBook.SizeFor(pixels * item.Size / _style.Size);
            _placed[i] = item with { Sprite = fonts.Glyph(item.Letter, size, false), Outline = fonts.Glyph(item.Letter, size, true) };
        }
    }

    void Place()
    {
        _placed.Clear();
        BreaksWords = false;
        var measures = fonts.Measures;
        var (y, widest) = (0f, 0f);
        for (var start = 0; start <= _items.Count;)
        {
            var (end, next, width) = Line(start);
            var tallest = _style.Size;
            for (var i = start; i < end; i++) tallest = MathF.Max(tallest, _items[i].Size);
            y -= (start == 0 ? measures.Ascent : measures.Line * _style.LineSpacing) * tallest;
            PlaceLine(start, end, y, width);
            widest = MathF.Max(widest, width);
            start = next;
        }
        Size = new Vector2(widest, -y + measures.Descent * _style.Size);
        Center();
    }

    /// <summary>The end of the line that begins at an item, the start of the next line, and the width.</summary>
    (int End, int Next, float Width) Line(int start)
    {
        var (width, wordEnd, widthAtWord) = (0f, -1, 0f);
        for (var i = start; i < _items.Count; i++)
        {
            var letter = _items[i].Letter.Value;
            if (letter == '\n') return (i, i + 1, width);
            if (letter == ' ') (wordEnd, widthAtWord) = (i, width);
            width += Advance(_items[i]);
            if (_style.Width <= 0 || width <= _style.Width || letter == ' ') continue;
            if (wordEnd >= 0) return (wordEnd, wordEnd + 1, widthAtWord);
            if (i == start) continue;
            BreaksWords = true;
            return (i, i, width - Advance(_items[i]));
        }
        return (_items.Count, _items.Count + 1, width);
    }

    void PlaceLine(int start, int end, float y, float width)
    {
        // Relative to the middle or the right side. <c>Center</c> moves the whole block afterwards.
        var x = _style.Align switch { TextAlign.Left => 0, TextAlign.Right => -width, _ => -width / 2 };
        for (var i = start; i < end; i++)
        {
            var item = _items[i];
            // A picture reaches as far below the foot of the letters as above their top.
            var foot = item.Picture is null ? 0 : _style.Size * PictureDepth + (item.Size - _style.Size) / 2;
            if (item.Picture is not null || !Rune.IsWhiteSpace(item.Letter))
                _placed.Add(new Placed(item.Letter, PictureOf(item), item.Size, item.Color, new Vector2(x, y - foot)));
            x += Advance(item);
        }
    }

    void Center()
    {
        var offset = new Vector2(
            _style.Align switch { TextAlign.Left => -Size.X / 2, TextAlign.Right => Size.X / 2, _ => 0 }, Size.Y / 2);
        for (var i = 0; i < _placed.Count; i++) _placed[i] = _placed[i] with { At = _placed[i].At + offset };
    }

    float Advance(in TextItem item) => item.Picture is null
        ? fonts.Advance(item.Letter) * item.Size
        : fonts.Pictures(item.Picture) is { } picture ? item.Size * picture.Box.Width / picture.Box.Height : 0;

    Sprite? PictureOf(in TextItem item) => item.Picture is null ? null : fonts.Pictures(item.Picture);

    readonly record struct Placed(Rune Letter, Sprite? Picture, float Size, Color? Color, Vector2 At)
    {
        public Sprite? Sprite { get; init; } = Picture;
        public Sprite? Outline { get; init; }

        public Rect Around(Sprite sprite, Vector2 middle)
        {
            if (Picture is null)
                return new Rect(
                    middle.X + At.X + sprite.Bounds.X * Size, middle.Y + At.Y + sprite.Bounds.Y * Size,
                    sprite.Bounds.Width * Size, sprite.Bounds.Height * Size);
            var scale = Size / sprite.Box.Height;
            return new Rect(
                middle.X + At.X + (sprite.Bounds.X - sprite.Box.X) * scale,
                middle.Y + At.Y + (sprite.Bounds.Y - sprite.Box.Y) * scale,
                sprite.Bounds.Width * scale, sprite.Bounds.Height * scale);
        }
    }
}
