/*
 * Turns an SVG file into one trimmed picture for each top-level group that shows anything. The
 * constructor parses the file and fixes the canvas that all groups share. Draw then handles the
 * groups in parallel: Rasterise paints one on its own bitmap, Shown finds the visible pixels, and
 * Cut copies them into a raster with a border. The parallel work only reads the fields, which are
 * set once in the constructor. SVG's y axis points down and the world's points up, so vertical
 * positions change their sign on the way.
 */
using System.Globalization;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Fenholt.Engine;

/// <summary>A drawn part that has no place in the atlas yet.</summary>
/// <param name="Border">Extra pixels around the picture.</param>
/// <param name="Cores">See <see cref="Sprite.Cores"/>.</param>
sealed record PartPicture(
    string Name, string? Parent, Vector2 Pivot, Rect Bounds, Margins Border, SpritePiece[] Pieces, SpritePiece[] Cores, PackedRaster Pixels);

/// <summary>An SVG file whose top-level groups are parts. Draws each of them, trimmed to its visible area.</summary>
sealed class ArtSource
{
    /// <summary>SVG units per world unit.</summary>
    const float Unit = 100;

    const int Border = 2;

    /// <summary>Some strokes reach past the drawn area, by at most this fraction of its size.</summary>
    const float Overhang = 0.15f;

    static readonly XNamespace s_svg = "http://www.w3.org/2000/svg";

    readonly XElement _root;
    readonly string _shapes;
    readonly float _x, _y, _width, _height;
    /// <summary>
    /// Any data-tile sets _repeats, and the value "ends" also sets _goesOn. A data-slice sets
    /// _keepsArea, which turns off trimming.
    /// </summary>
    readonly bool _repeats, _goesOn, _keepsArea;

    public ArtSource(byte[] file)
    {
        _root = XElement.Load(new MemoryStream(file), LoadOptions.PreserveWhitespace);
        // Each group is drawn as a document of its own, so it needs a copy of the definitions that
        // it may refer to by id.
        _shapes = string.Concat(_root.Elements(s_svg + "defs"));
        _repeats = _root.Attribute("data-tile") is not null;
        _goesOn = (string?)_root.Attribute("data-tile") == "ends";
        _keepsArea = _root.Attribute("data-slice") is not null;
        if (Numbers(_root, "viewBox") is not [var x, var y, var width, var height]) throw new InvalidDataException("A picture has no viewBox");
        // The viewBox "-50 -180 100 200" gives x -0.5, y -0.2, width 1 and height 2: the lower
        // edge lies at -(-180 + 200) / 100.
        Area = new Rect(x / Unit, -(y + height) / Unit, width / Unit, height / Unit);
        // Tiles and stretched pictures must end exactly at their sides.
        var (overX, overY) = _repeats || _keepsArea ? (0, 0) : (width * Overhang, height * Overhang);
        (_x, _y, _width, _height) = (x - overX, y - overY, width + 2 * overX, height + 2 * overY);
    }

    /// <summary>The drawn area around the origin, in world units.</summary>
    public Rect Area { get; }

    /// <summary>Pixels per world unit, if the file sets its own number.</summary>
    public float? Density => Numbers(_root, "data-density") is [var density] ? density : null;

    /// <summary>
    /// In the file, four numbers in SVG units: left, top, right, bottom. Any other count gives zero
    /// margins.
    /// </summary>
    public Margins Slices => Numbers(_root, "data-slice") is [var left, var top, var right, var bottom]
        ? new Margins(left / Unit, top / Unit, right / Unit, bottom / Unit)
        : default;

    /// <summary>Parts of the body that these clothes cover.</summary>
    public string[] Hides => HiddenBy(_root);

    /// <summary>Parts that are hidden while the given one shows.</summary>
    public string[] HidesOf(string part) =>
        _root.Elements().FirstOrDefault(group => group.Attribute("id")?.Value == part) is { } found ? HiddenBy(found) : [];

    public PartPicture[] Draw(float density)
    {
        var groups = _root.Elements(s_svg + "g").ToArray();
        var pictures = new PartPicture?[groups.Length];
        // Each result goes to the index of its group, so the pictures keep the order of the file
        // whichever thread finishes first. Groups without a picture are dropped afterwards.
        Parallel.For(0, groups.Length, i => pictures[i] = Draw(groups[i], density));
        return pictures.OfType<PartPicture>().ToArray();
    }

    PartPicture? Draw(XElement group, float density)
    {
        using var bitmap = Rasterise(group, density);
        if (bitmap is null) return null;
        var (columns, rows) = (bitmap.Width, bitmap.Height);
        ReadOnlySpan<byte> pixels = bitmap.GetPixelSpan();
        if (Shown(pixels, columns, rows) is not var (left, top, right, bottom)) return null;
        // Tiles keep their full width so that neighbours meet, but are still trimmed above and
        // below.
        if (_repeats || _keepsArea) (left, right) = (0, columns);
        if (_keepsArea) (top, bottom) = (0, rows);

        var raster = Cut(pixels, columns, left, top, right - left, bottom - top);
        // Rounding the raster up to a multiple of four adds its extra pixels at the right and
        // bottom. A width of 101 needs 105, gets 108, and leaves a right border of 5.
        var border = new Margins(Border, Border, raster.Width - Border - (right - left), raster.Height - Border - (bottom - top));
        var pivot = Numbers(group, "data-pivot") is [var pivotX, var pivotY] ? new Vector2(pivotX, -pivotY) / Unit : Vector2.Zero;
        // The lower left corner relative to the joint. With _y at -200, a density of 128 and
        // bottom at 256, its height is 2 - 2 = 0 before the pivot is subtracted.
        var corner = new Vector2(_x / Unit + left / density, -_y / Unit - bottom / density) - pivot;
        // A tile takes its exact width from the file, because its columns were rounded up and
        // would make it slightly too wide.
        var size = new Vector2(_repeats ? Area.Width : (right - left) / density, (bottom - top) / density);
        return new PartPicture(
            group.Attribute("id")?.Value ?? "", group.Attribute("data-parent")?.Value, pivot,
            Rect.Between(corner, corner + size), border,
            SpritePieces.Of(raster, Border, Border, right - left, bottom - top), SpritePieces.Cores(raster, Border, Border, right - left, bottom - top),
            PackedRaster.From(raster));
    }

    SKBitmap? Rasterise(XElement group, float density)
    {
        // The invariant culture keeps a decimal comma out of the numbers, which would break the
        // viewBox.
        var text = string.Create(CultureInfo.InvariantCulture,
            $"<svg xmlns=\"{s_svg}\" viewBox=\"{_x} {_y} {_width} {_height}\" width=\"{_width}\" height=\"{_height}\">{_shapes}{group}</svg>");
        using var svg = new SKSvg();
        if (svg.FromSvg(text) is not { } picture) return null;

        var scale = density / Unit;
        var (columns, rows) = ((int)MathF.Ceiling(_width * scale), (int)MathF.Ceiling(_height * scale));
        var bitmap = new SKBitmap(new SKImageInfo(columns, rows, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        // A tile has to fill its last column completely, or a seam would show. At 126.72 pixels it
        // gets 127 columns and is stretched by 127 / 126.72.
        canvas.Scale(_repeats ? columns / _width : scale, scale);
        canvas.DrawPicture(picture);
        canvas.Flush();
        if (Numbers(_root, "data-pigment") is [var amount]) Pigment.Apply(bitmap, density, amount, _repeats);
        return bitmap;
    }

    /// <summary>
    /// Right and bottom are exclusive. A clear premultiplied pixel is four zero bytes, so any other
    /// byte counts as visible: byte 13 of a row belongs to column 3. Null means that the bitmap is
    /// empty.
    /// </summary>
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

    /// <summary>Adds a border. It is clear, except that tiles continue there: with their opposite side, or with their last column for "ends".</summary>
    Raster Cut(ReadOnlySpan<byte> pixels, int columns, int left, int top, int width, int height)
    {
        var (fullWidth, fullHeight) = (Raster.RoundUp(width + 2 * Border), Raster.RoundUp(height + 2 * Border));
        var cut = new byte[fullWidth * fullHeight * 4];
        for (var y = 0; y < height; y++)
        {
            var from = pixels.Slice(((top + y) * columns + left) * 4, width * 4);
            var to = cut.AsSpan((y + Border) * fullWidth * 4, fullWidth * 4);
            from.CopyTo(to[(Border * 4)..]);
            if (!_repeats) continue;
            var before = to[..(Border * 4)];
            var after = to[((Border + width) * 4)..];
            if (_goesOn)
            {
                // Reading a pixel as one int copies its four channels together. The first pixel of
                // the row fills the left border and the last one the right.
                MemoryMarshal.Cast<byte, int>(before).Fill(MemoryMarshal.Read<int>(from));
                MemoryMarshal.Cast<byte, int>(after).Fill(MemoryMarshal.Read<int>(from[^4..]));
                continue;
            }
            from[^(Border * 4)..].CopyTo(before);
            // The right border is 2 to 5 columns wide after rounding, so a tile needs at least
            // that many columns of its own.
            from[..after.Length].CopyTo(after);
        }
        return Raster.From(fullWidth, fullHeight, cut);
    }

    static string[] HiddenBy(XElement element) => element.Attribute("data-hides")?.Value.Split(' ') ?? [];

    /// <summary>
    /// A missing attribute gives an empty array, so callers check presence and count with one list
    /// pattern. A text that is not a number throws.
    /// </summary>
    static float[] Numbers(XElement element, string attribute) =>
        element.Attribute(attribute)?.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(number => float.Parse(number, CultureInfo.InvariantCulture)).ToArray() ?? [];
}
