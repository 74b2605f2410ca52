using System.Numerics;
using System.Text;
using SkiaSharp;

namespace Fenholt.Engine;

/// <summary>Draws letters into the atlas when they are first needed, at the size at which they are shown.</summary>
public sealed class FontBook(Atlas atlas, string? folder)
{
    /// <summary>The outline's width on each side, as a fraction of the font size.</summary>
    const float OutlineWidth = 1 / 11f;

    readonly Lazy<Typefaces> _typefaces = new(() => new Typefaces(folder));
    readonly Dictionary<GlyphKey, Sprite?> _glyphs = [];
    readonly Dictionary<Rune, float> _advances = [];

    public Atlas Atlas => atlas;

    /// <summary>Finds the pictures that texts name in "&lt;sprite name=...&gt;".</summary>
    public Func<string, Sprite?> Pictures { get; set; } = _ => null;

    /// <summary>Ascent, descent and line height, as fractions of the font size.</summary>
    internal (float Ascent, float Descent, float Line) Measures
    {
        get
        {
            using var font = Font(_typefaces.Value.Main, 1);
            return (-font.Metrics.Ascent, font.Metrics.Descent, font.Spacing);
        }
    }

    /// <summary>Starts to load the fonts on another thread, because every scene shows text.</summary>
    internal void Expect() => Task.Run(() => _typefaces.Value);

    internal float Advance(Rune letter)
    {
        if (_advances.TryGetValue(letter, out var known)) return known;
        using var font = Font(_typefaces.Value.For(letter), 1);
        return _advances[letter] = font.MeasureText(IsPutTogether(font, letter) ? AccentedLetters.Plain(letter) : letter.ToString());
    }

    /// <summary>A letter with its bounds as fractions of the font size. Null for blanks.</summary>
    internal Sprite? Glyph(Rune letter, int pixels, bool outline)
    {
        var key = new GlyphKey(letter, pixels, outline);
        if (_glyphs.TryGetValue(key, out var known)) return known;
        return _glyphs[key] = Draw(key);
    }

    /// <summary>The size in which to draw letters that appear this many pixels high. Similar heights share a size.</summary>
    internal static int SizeFor(float pixels)
    {
        var wanted = Math.Clamp((int)MathF.Ceiling(pixels), 8, 256);
        var step = wanted < 32 ? 2 : wanted < 64 ? 4 : 16;
        return (wanted + step - 1) / step * step;
    }

    Sprite? Draw(GlyphKey key)
    {
        using var font = Font(_typefaces.Value.For(key.Letter), key.Pixels);
        using var path = IsPutTogether(font, key.Letter) ? AccentedLetters.Draw(font, key.Letter) : font.GetTextPath(key.Letter.ToString(), SKPoint.Empty);
        if (path is null || path.IsEmpty) return null;
        var reach = key.Outline ? key.Pixels * OutlineWidth : 0;
        var shape = path.Bounds;
        const int Border = 2;
        var (left, top) = ((int)MathF.Floor(shape.Left - reach) - Border, (int)MathF.Floor(shape.Top - reach) - Border);
        var width = Raster.RoundUp((int)MathF.Ceiling(shape.Right + reach) + Border - left);
        var height = Raster.RoundUp((int)MathF.Ceiling(shape.Bottom + reach) + Border - top);

        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        using (var paint = new SKPaint { IsAntialias = true, Color = SKColors.White })
        {
            canvas.Clear();
            canvas.Translate(-left, -top);
            if (key.Outline)
                (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (SKPaintStyle.StrokeAndFill, 2 * reach, SKStrokeJoin.Round);
            canvas.DrawPath(path, paint);
        }
        // Without the outermost pixels, which blend with the neighbours of the letter in the atlas.
        const int Rim = 1;
        var place = atlas.Add(Raster.From(width, height, bitmap.GetPixelSpan().ToArray()), Rim, Rim, Rim, Rim);
        var size = (float)key.Pixels;
        var bounds = new Rect((left + Rim) / size, (Rim - top - height) / size, (width - 2 * Rim) / size, (height - 2 * Rim) / size);
        return new Sprite { Name = key.Letter.ToString(), Place = new(place), Bounds = bounds, Box = bounds };
    }

    static bool IsPutTogether(SKFont font, Rune letter) => AccentedLetters.Has(letter) && !font.ContainsGlyph(letter.Value);

    static SKFont Font(SKTypeface typeface, float size) =>
        new(typeface, size) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };

    readonly record struct GlyphKey(Rune Letter, int Pixels, bool Outline);
}
