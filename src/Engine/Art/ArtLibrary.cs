using System.Collections.Concurrent;
using System.IO.Hashing;

namespace Fenholt.Engine;

public sealed record ArtOptions
{
    /// <summary>Where the SVG sources lie.</summary>
    public required string Folder { get; init; }

    /// <summary>Where drawn parts are kept between runs; none: nowhere.</summary>
    public string? CacheFolder { get; init; }

    /// <summary>Where the typeface lies that came with the game.</summary>
    public string? FontFolder { get; init; }

    /// <summary>1 is sharp on a screen of 4K; smaller screens need fewer pixels and less time.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>The scale at which pictures look sharp on a screen that many pixels high.</summary>
    public static float ScaleFor(int screenHeight) => screenHeight switch { <= 864 => 0.5f, <= 1296 => 0.75f, _ => 1 };
}

/// <summary>
/// All drawn pictures by name: "figures/pig" is a file, "figures/pig/head" one of its parts.
/// What was not loaded ahead is loaded when it is first asked for.
/// </summary>
public sealed class ArtLibrary
{
    /// <summary>In pixels at the scale of 1.</summary>
    public const int LargestPicture = 2560;

    readonly ArtCache _cache;
    readonly ConcurrentDictionary<string, Lazy<ArtFile>> _files = new();

    /// <summary>By name and source. The atlas takes nothing back: what is opened again finds its old place there.</summary>
    readonly ConcurrentDictionary<(string Name, UInt128 Source), Lazy<ArtFile>> _drawn = new();

    public ArtLibrary(ArtOptions options, Atlas atlas)
    {
        (Atlas, Scale) = (atlas, options.Scale);
        _cache = new ArtCache(options.CacheFolder);
        Fonts = new FontBook(atlas, options.FontFolder);
        Files = new ContentFiles(options.Folder);
        Files.Changed += Forget;
    }

    public Atlas Atlas { get; }
    public FontBook Fonts { get; }

    /// <summary>Of all that is drawn from now on.</summary>
    public float Scale
    {
        get;
        set
        {
            field = value;
            // Large enough for every picture, and no larger, since the last page is never full.
            Atlas.PageSize = Raster.RoundUp((int)(LargestPicture * value));
        }
    }

    /// <summary>The sources.</summary>
    public ContentFiles Files { get; }

    /// <summary>A file by its name; "figures/pig+figures/archer" wears the second one.</summary>
    public ArtFile File(string name) => _files.GetOrAdd(name, key => new Lazy<ArtFile>(() => Load(key))).Value;

    /// <summary>
    /// A part as "folder/file/part"; a file with a single part needs only its own name, and "white" is a plain square.
    /// "one|other" is the other as long as nobody has drawn the one.
    /// </summary>
    public Sprite Sprite(string name)
    {
        if (name == Atlas.White.Name) return Atlas.White;
        if (Exists(name)) return File(name).Parts[0].Sprite;
        if (name.Split('|') is { Length: > 1 } choice) return Sprite(Array.Find(choice, Exists) ?? choice[^1]);
        var end = name.LastIndexOf('/');
        if (end < 0) throw new FileNotFoundException($"There is no picture \"{name}\"");
        return File(name[..end])[name[(end + 1)..]].Sprite;
    }

    /// <summary>Loads the files of these folders ahead, on all threads but the one that shows how far that is.</summary>
    public void Preload(IProgress<float> progress, params IEnumerable<string> folders)
    {
        var names = folders.SelectMany(Names).ToArray();
        var done = 0;
        Parallel.ForEach(names, new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount - 1) }, name =>
        {
            File(name);
            progress.Report((float)Interlocked.Increment(ref done) / names.Length);
        });
    }

    /// <summary>Lets other threads begin with pictures that will be asked for in a moment. Whoever asks for one waits for it.</summary>
    public void Expect(IEnumerable<string> pictures)
    {
        Fonts.Expect();
        foreach (var name in pictures.Where(static name => name.Length > 0).Distinct())
            Task.Run(() =>
            {
                try { Sprite(name); }
                catch (Exception) { } // Fails once more for whoever asks for it.
            });
    }

    /// <summary>The names of all files in a folder of the library, or in the whole of it.</summary>
    public IEnumerable<string> Names(string folder = "") => Files.Names(folder, ".svg");

    bool Exists(string name) => _files.ContainsKey(name) || Files.Has(name + ".svg");

    void Forget(ContentBundle changed)
    {
        foreach (var name in _files.Keys)
            if (Array.Exists(name.Split('+'), part => Files.IsIn(changed, part + ".svg")))
                _files.TryRemove(name, out _);
    }

    ArtFile Load(string name)
    {
        var worn = name.LastIndexOf('+');
        if (worn >= 0) return File(name[..worn]).Wearing(File(name[(worn + 1)..]));

        var bytes = Files.Read(name + ".svg") ?? throw new FileNotFoundException($"There is no picture \"{name}\"");
        return _drawn.GetOrAdd((name, XxHash128.HashToUInt128(bytes)), _ => new Lazy<ArtFile>(() => Draw(name, bytes))).Value;
    }

    ArtFile Draw(string name, byte[] bytes)
    {
        var source = new ArtSource(bytes);
        var density = (source.Density ?? Density(name)) * Scale;
        var pictures = DrawnAt(density);
        var longest = pictures.Length == 0 ? 0 : pictures.Max(static picture => Math.Max(picture.Pixels.Width, picture.Pixels.Height));
        // What is too large for a page is drawn as finely as it fits.
        if (longest > Atlas.PageSize) pictures = DrawnAt(density * (Atlas.PageSize - 2 * Raster.Step) / longest);
        return new ArtFile
        {
            Name = name,
            Parts = pictures.Select(picture => Place(name, picture, source)).ToArray(),
            Hides = source.Hides,
            Area = source.Area,
        };

        PartPicture[] DrawnAt(float pixels) => _cache.Get(bytes, pixels, () => source.Draw(pixels));
    }

    ArtPart Place(string file, PartPicture picture, ArtSource source)
    {
        var border = picture.Border;
        var sprite = new Sprite
        {
            Name = $"{file}/{picture.Name}",
            Place = new(() => Atlas.Add(picture.Pixels, (int)border.Left, (int)border.Top, (int)border.Right, (int)border.Bottom)),
            Bounds = picture.Bounds,
            Box = source.Area.MovedBy(-picture.Pivot),
            Slices = source.Slices,
            Pieces = picture.Pieces,
            Cores = picture.Cores,
        };
        return new ArtPart(picture.Name, picture.Parent, picture.Pivot, sprite) { Hides = source.HidesOf(picture.Name) };
    }

    /// <summary>Pixels in a unit; what stands far away says in its source that it needs fewer.</summary>
    static float Density(string name) => name.Split('/')[0] is "buildings" or "nature" or "backdrop" ? 96 : 128;
}
