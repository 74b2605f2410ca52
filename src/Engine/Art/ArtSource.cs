using System.Globalization;
using System.Numerics;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Fenholt.Engine;

/// <summary>A part as pixels, before it has a place in the atlas.</summary>
/// <param name="Border">The pixels of the raster that lie around the picture.</param>
sealed record PartPicture(
    string Name, string? Parent, Vector2 Pivot, Rect Bounds, Raster Raster, Margins Border, SpritePiece[] Pieces);

/// <summary>Draws the parts of an SVG file, each trimmed to what it shows.</summary>
static class ArtSource
{
    /// <summary>SVG units in a world unit.</summary>
    public const float Unit = 100;

    const int Border = 2;
    static readonly XNamespace s_svg = "http://www.w3.org/2000/svg";

    public static XElement Parse(byte[] file) => XElement.Load(new MemoryStream(file), LoadOptions.PreserveWhitespace);

    public static float[] Numbers(XElement element, string attribute) =>
        element.Attribute(attribute)?.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(number => float.Parse(number, CultureInfo.InvariantCulture)).ToArray() ?? [];

    /// <param name="density">Pixels in a world unit.</param>
    public static PartPicture[] Draw(XElement root, float density)
    {
        var shapes = string.Concat(root.Elements(s_svg + "defs"));
        var box = Numbers(root, "viewBox");
        var tiles = root.Attribute("data-tile") is not null;
        var keepsBox = root.Attribute("data-slice") is not null;
        var groups = root.Elements(s_svg + "g").ToArray();
        var pictures = new PartPicture?[groups.Length];
        Parallel.For(0, groups.Length, i => pictures[i] = Draw(groups[i], shapes, box, density, tiles, keepsBox));
        return pictures.OfType<PartPicture>().ToArray();
    }

    static PartPicture? Draw(XElement group, string shapes, float[] box, float density, bool tiles, bool keepsBox)
    {
        // Some strokes reach past the drawn area; what repeats or stretches must end exactly at their sides.
        var (overX, overY) = tiles || keepsBox ? (0, 0) : (box[2] * 0.15f, box[3] * 0.15f);
        var (x, y, width, height) = (box[0] - overX, box[1] - overY, box[2] + 2 * overX, box[3] + 2 * overY);
        var text = string.Create(CultureInfo.InvariantCulture,
            $"<svg xmlns=\"{s_svg}\" viewBox=\"{x} {y} {width} {height}\" width=\"{width}\" height=\"{height}\">{shapes}{group}</svg>");
        using var svg = new SKSvg();
        if (svg.FromSvg(text) is not { } picture) return null;

        var scale = density / Unit;
        var (columns, rows) = ((int)MathF.Ceiling(width * scale), (int)MathF.Ceiling(height * scale));
        using var bitmap = new SKBitmap(new SKImageInfo(columns, rows, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear();
            canvas.Scale(tiles ? columns / width : scale, scale);
            canvas.DrawPicture(picture);
        }
        var pixels = bitmap.GetPixelSpan();
        if (Shown(pixels, columns, rows) is not var (left, top, right, bottom)) return null;
        if (tiles || keepsBox) (left, right) = (0, columns);
        if (keepsBox) (top, bottom) = (0, rows);

        var raster = Cut(pixels, columns, left, top, right - left, bottom - top, tiles);
        var pivot = Numbers(group, "data-pivot") is [var pivotX, var pivotY] ? new Vector2(pivotX, pivotY) : Vector2.Zero;
        var min = new Vector2(x + left / scale - pivot.X, pivot.Y - y - bottom / scale) / Unit;
        var size = new Vector2(tiles ? width : (right - left) / scale, (bottom - top) / scale) / Unit;
        var border = new Margins(Border, Border, raster.Width - Border - (right - left), raster.Height - Border - (bottom - top));
        return new PartPicture(
            group.Attribute("id")?.Value ?? "", group.Attribute("data-parent")?.Value,
            new Vector2(pivot.X, -pivot.Y) / Unit, Rect.Between(min, min + size), raster, border,
            SpritePieces.Of(raster, Border, Border, right - left, bottom - top));
    }

    static (int Left, int Top, int Right, int Bottom)? Shown(ReadOnlySpan<byte> pixels, int columns, int rows)
    {
        var (left, top, right, bottom) = (columns, -1, 0, 0);
        for (var y = 0; y < rows; y++)
        {
            var row = pixels.Slice(y * columns * 4, columns * 4);
            var first = row.IndexOfAnyExcept((byte)0);
            if (first < 0) continue;
            if (top < 0) top = y;
            bottom = y + 1;
            left = Math.Min(left, first / 4);
            right = Math.Max(right, row.LastIndexOfAnyExcept((byte)0) / 4 + 1);
        }
        return top < 0 ? null : (left, top, right, bottom);
    }

    /// <summary>The border is clear, or the other side's columns where the picture repeats.</summary>
    static Raster Cut(ReadOnlySpan<byte> pixels, int columns, int left, int top, int width, int height, bool tiles)
    {
        var (fullWidth, fullHeight) = (Raster.RoundUp(width + 2 * Border), Raster.RoundUp(height + 2 * Border));
        var cut = new byte[fullWidth * fullHeight * 4];
        for (var y = 0; y < height; y++)
        {
            var from = pixels.Slice(((top + y) * columns + left) * 4, width * 4);
            var to = cut.AsSpan((y + Border) * fullWidth * 4, fullWidth * 4);
            from.CopyTo(to[(Border * 4)..]);
            if (!tiles) continue;
            from[^(Border * 4)..].CopyTo(to);
            from[..((fullWidth - width - Border) * 4)].CopyTo(to[((Border + width) * 4)..]);
        }
        return Raster.From(fullWidth, fullHeight, cut);
    }
}
