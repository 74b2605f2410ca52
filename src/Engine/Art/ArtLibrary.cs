using System.Collections.Concurrent;
using System.IO.Hashing;

namespace Fenholt.Engine;

public sealed record ArtOptions
{
    /// <summary>The folder of the SVG sources.</summary>
    public required string Folder { get; init; }

    /// <summary>Keeps drawn parts between runs. Null: no cache.</summary>
    public string? CacheFolder { get; init; }

    /// <summary>The folder of the game's own font.</summary>
    public string? FontFolder { get; init; }

    /// <summary>1 is sharp on a 4K screen. Smaller screens need fewer pixels and less time.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>The scale at which pictures look sharp on a screen of this height in pixels.</summary>
    public static float ScaleFor(int screenHeight) => screenHeight switch { <= 864 => 0.5f, <= 1296 => 0.75f, _ => 1 };
}

/// <summary>
/// All drawn pictures by name: "figures/pig" is a file, "figures/pig/head" one of its parts. Files that were not
/// preloaded are loaded on first use.
/// </summary>
public sealed class ArtLibrary
{
    /// <summary>The largest side of a picture in pixels, at scale 1.</summary>
    public const int LargestPicture = 2560;

    readonly ArtCache _cache;
    readonly ConcurrentDictionary<string, Lazy<ArtFile>> _files = new();

    /// <summary>By name and content hash. The atlas never frees space, so a picture that is loaded again reuses its old place.</summary>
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

    /// <summary>Applies to pictures that are drawn from now on.</summary>
    public float Scale
    {
        get;
        set
        {
            field = value;
            // No larger than the largest picture needs, because the last page is never full.
            Atlas.PageSize = Raster.RoundUp((int)(LargestPicture * value));
        }
    }

    /// <summary>The SVG sources.</summary>
    public ContentFiles Files { get; }

    /// <summary>A file by name. "figures/pig+figures/archer" is the first file with the clothes of the second.</summary>
    public ArtFile File(string name) => _files.GetOrAdd(name, key => new Lazy<ArtFile>(() => Load(key))).Value;

    /// <summary>
    /// A part by "folder/file/part". A file with a single part needs only its own name, and "white" is a plain square.
    /// "new|old" is the old picture as long as the new one does not exist.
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

    /// <summary>Loads all files of these folders in parallel. One core stays free for the loading screen.</summary>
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

    /// <summary>Starts to load pictures on other threads. A caller that needs one that is not loaded yet waits for it.</summary>
    public void Expect(IEnumerable<string> pictures)
    {
        Fonts.Expect();
        foreach (var name in pictures.Where(static name => name.Length > 0).Distinct())
            Task.Run(() =>
            {
                try { Sprite(name); }
                catch (Exception) { } // Thrown again to the caller that needs the picture.
            });
    }

    /// <summary>The names of all files in a folder, or in the whole library.</summary>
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
        // Pictures that are too large for a page are drawn with fewer pixels.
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

    /// <summary>Pixels per unit. Sources of distant backgrounds set a lower number themselves.</summary>
    static float Density(string name) => name.Split('/')[0] is "buildings" or "nature" or "backdrop" ? 96 : 128;
}
