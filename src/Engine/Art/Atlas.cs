namespace Fenholt.Engine;

/// <summary>Premultiplied pixels with two smaller versions, each half as large as the one before.</summary>
public sealed record Raster(int Width, int Height, byte[][] Levels)
{
    /// <summary>Width and height are multiples of this, so that every level has whole pixels.</summary>
    public const int Step = 4;
    public const int LevelCount = 3;

    public static int RoundUp(int size) => (size + Step - 1) / Step * Step;

    public static Raster From(int width, int height, byte[] pixels)
    {
        var half = Halve(pixels, width, height);
        return new Raster(width, height, [pixels, half, Halve(half, width / 2, height / 2)]);
    }

    static byte[] Halve(byte[] pixels, int width, int height)
    {
        var half = new byte[width / 2 * (height / 2) * 4];
        var row = width * 4;
        for (int y = 0, to = 0; y < height; y += 2)
        {
            var upper = pixels.AsSpan(y * row, row);
            var lower = pixels.AsSpan((y + 1) * row, row);
            for (var x = 0; x < row; x += 8, to += 4)
                for (var channel = 0; channel < 4; channel++)
                {
                    var at = x + channel;
                    half[to + channel] = (byte)((upper[at] + upper[at + 4] + lower[at] + lower[at + 4] + 2) / 4);
                }
        }
        return half;
    }
}

/// <summary>Pixels that wait for their upload to the graphics card.</summary>
public readonly record struct AtlasUpload(int Page, int X, int Y, Task<Raster> Pixels)
{
    /// <summary>Blocks while another thread still unpacks it.</summary>
    public Raster Raster => Pixels.GetAwaiter().GetResult();
}

/// <summary>
/// The texture pages that hold every picture of the game. They are layers of one texture array, so a single draw call
/// can use all of them. Pictures may be added from any thread.
/// </summary>
public sealed class Atlas
{
    readonly Lock _lock = new();
    readonly List<AtlasPage> _pages = [];
    readonly Queue<AtlasUpload> _uploads = [];

    public Atlas()
    {
        const int Size = 2 * Raster.Step;
        var pixels = new byte[Size * Size * 4];
        pixels.AsSpan().Fill(255);
        var unit = new Rect(-0.5f, -0.5f, 1, 1);
        White = new Sprite
        {
            Name = "white",
            Place = new(() => Add(Raster.From(Size, Size, pixels), Size / 2, Size / 2, Size / 2, Size / 2)),
            Bounds = unit,
            Box = unit,
        };
    }

    /// <summary>A white square, one unit large, to tint and stretch.</summary>
    public Sprite White { get; }

    /// <summary>In pixels. Fixed once the first picture was added.</summary>
    public int PageSize
    {
        get;
        set => field = PageCount == 0 || value == field ? value : throw new InvalidOperationException("The atlas already has pages");
    } = ArtLibrary.LargestPicture;

    public int PageCount => _pages.Count;

    /// <summary>False if nothing will be drawn. Pictures then have sizes, but no pixels.</summary>
    public bool KeepsPixels { get; init; } = true;

    /// <param name="left">Columns at the left edge of the raster that are border. The same applies to the other sides.</param>
    public (int Page, AtlasArea Area) Add(Raster raster, int left = 0, int top = 0, int right = 0, int bottom = 0) =>
        Add(raster.Width, raster.Height, Task.FromResult(raster), left, top, right, bottom);

    /// <summary>Reserves the place now and unpacks the pixels on another thread.</summary>
    internal (int Page, AtlasArea Area) Add(PackedRaster packed, int left, int top, int right, int bottom) =>
        KeepsPixels ? Add(packed.Width, packed.Height, Task.Run(packed.Unpack), left, top, right, bottom) : default;

    (int Page, AtlasArea Area) Add(int width, int height, Task<Raster> pixels, int left, int top, int right, int bottom)
    {
        if (!KeepsPixels) return default;
        lock (_lock)
        {
            var (page, x, y) = Place(width, height);
            _uploads.Enqueue(new AtlasUpload(page, x, y, pixels));
            return (page, new AtlasArea(
                Coordinate(x + left), Coordinate(y + top),
                Coordinate(x + width - right), Coordinate(y + height - bottom)));
        }
    }

    public int UploadCount
    {
        get
        {
            lock (_lock) return _uploads.Count;
        }
    }

    public bool TryTakeUpload(out AtlasUpload upload)
    {
        lock (_lock) return _uploads.TryDequeue(out upload);
    }

    (int Page, int X, int Y) Place(int width, int height)
    {
        if (width > PageSize || height > PageSize)
            throw new ArgumentException($"A picture of {width}x{height} pixels does not fit on a page");
        for (var i = 0; i < _pages.Count; i++)
            if (_pages[i].TryPlace(width, height, out var x, out var y))
                return (i, x, y);
        var page = new AtlasPage(PageSize);
        page.TryPlace(width, height, out var firstX, out var firstY);
        _pages.Add(page);
        return (_pages.Count - 1, firstX, firstY);
    }

    ushort Coordinate(int pixel) => (ushort)Math.Min((pixel * 65536 + PageSize / 2) / PageSize, 65535);
}

/// <summary>Packs rectangles with the skyline algorithm: each goes to the lowest place where it fits.</summary>
sealed class AtlasPage(int size)
{
    readonly List<(int X, int Y, int Width)> _skyline = [(0, 0, size)];

    public bool TryPlace(int width, int height, out int x, out int y)
    {
        var (best, bestY) = (-1, int.MaxValue);
        for (var i = 0; i < _skyline.Count; i++)
            if (Rest(i, width) is { } level && level + height <= size && level < bestY)
                (best, bestY) = (i, level);
        (x, y) = best < 0 ? (0, 0) : (_skyline[best].X, bestY);
        if (best < 0) return false;
        Cover(best, x, y + height, width);
        return true;
    }

    /// <summary>The height at which a rectangle of this width would rest on this step of the skyline. Null if it is too wide.</summary>
    int? Rest(int step, int width)
    {
        if (_skyline[step].X + width > size) return null;
        var level = 0;
        for (var left = width; left > 0; step++)
        {
            level = Math.Max(level, _skyline[step].Y);
            left -= _skyline[step].Width;
        }
        return level;
    }

    void Cover(int step, int x, int top, int width)
    {
        _skyline.Insert(step, (x, top, width));
        var end = x + width;
        for (var next = step + 1; next < _skyline.Count;)
        {
            var (nextX, nextY, nextWidth) = _skyline[next];
            if (nextX >= end) break;
            _skyline.RemoveAt(next);
            if (nextX + nextWidth <= end) continue;
            _skyline.Insert(next, (end, nextY, nextX + nextWidth - end));
            break;
        }
    }
}
