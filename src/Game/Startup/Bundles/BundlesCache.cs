/*
 * Keeps downloaded bundles in one folder and tracks them in the list cacheDirectoryContent, which
 * the lookups search instead of the disk. The constructor and RefreshLinksToLocalStorage fill the
 * list by scanning the folder, SaveInCache adds to it and Delete takes from it. A file that
 * reaches the folder another way, such as a download to PathOf, is found after the next refresh.
 * Where several versions of a bundle lie side by side, lookups take the highest.
 */
namespace Fenholt.Startup;

/// <summary>The bundles stored on this device, one file for each version.</summary>
public sealed class BundlesCache
{
    /// <summary>The file name pattern of unfinished downloads, see <see cref="IBackgroundDownloads"/>.</summary>
    const string Unfinished = "*.part";

    /// <summary>
    /// Ends with a slash, so that file names can be appended to it directly.
    /// </summary>
    readonly string cachePath;
    readonly BundleShelf _shelf;

    /// <param name="dataFolder">The program's own folder on this device.</param>
    public BundlesCache(string dataFolder, BundleShelf shelf)
    {
        (_shelf, cachePath) = (shelf, Path.Combine(dataFolder, "Cache", "Bundles") + "/");
        Directory.CreateDirectory(cachePath);
        RefreshLinksToLocalStorage();
    }

    public List<CachedBundle> cacheDirectoryContent { get; private set; } = [];

    public string getCacheSavePath() => cachePath;

    public string PathOf(string bundleName, int version) => cachePath + CachedBundle.FileNameOf(bundleName, version);

    public void RefreshLinksToLocalStorage()
    {
        Directory.CreateDirectory(cachePath);
        // Parse gives null for a name without an underscore, and OfType drops it, so the list
        // holds no nulls.
        cacheDirectoryContent = [.. Directory.GetFiles(cachePath).Where(IsBundle).Select(CachedBundle.Parse).OfType<CachedBundle>()];
    }

    public bool IsBundlePresentInCache(BundleConfig bundle) => Find(bundle) is not null;

    /// <summary>
    /// Gives the highest cached version, or -1 if there is none, which is below any version from 0
    /// up.
    /// </summary>
    public int getCachedBundleVer(BundleConfig bundle)
    {
        if (Find(bundle) is { } cached) return cached.fileVersion;
        Log.Error("Bundle version not found");
        return -1;
    }

    /// <summary>Deletes a file that cannot be opened, so that the next start downloads it again.</summary>
    public ContentBundle? LoadFromCache(BundleConfig bundle)
    {
        if (Find(bundle) is not { } cached)
        {
            Log.Info($"Bundle \"{bundle.bundleName}\" does not exist in the cache. Nothing is returned");
            return null;
        }
        var opened = _shelf.Open(cached.filePath);
        // The entry leaves the list too, so a later call in this run finds the next lower version
        // or nothing.
        if (opened is null) Delete(cached);
        return opened;
    }

    public Task<GameVersionBundlesConfig?> tryGetVersionConfigFromCache() =>
        Task.FromResult(GameVersionBundlesConfig.Read(cachePath + GameVersionBundlesConfig.FileName));

    /// <summary>Deletes versions from a pack that the operators have withdrawn. Their high numbers would block every update.</summary>
    public void DeleteAbove(BundleConfig bundle, int version)
    {
        // FindAll copies the matches, so Delete can change the list during the loop. With versions
        // 4, 5 and 7 and a limit of 5, version 7 goes.
        foreach (var newer in cacheDirectoryContent.FindAll(cached => cached.bundleName == bundle.bundleName && cached.fileVersion > version)) Delete(newer);
    }

    /// <summary>Also deletes unfinished downloads.</summary>
    public void FindAndDeleteAllOlderBundlesFromCache()
    {
        // With map 3, map 4 and menu 1 in the list, map 4 and menu 1 stay.
        var newest = cacheDirectoryContent.GroupBy(static cached => cached.bundleName)
            .Select(static versions => versions.MaxBy(static cached => cached.fileVersion)!).ToHashSet();
        foreach (var old in cacheDirectoryContent.Where(cached => !newest.Contains(cached)).ToArray()) Delete(old);
        foreach (var unfinished in Directory.GetFiles(cachePath, Unfinished)) File.Delete(unfinished);
    }

    public void SaveInCache(byte[] bundle, string version, BundleConfig config)
    {
        var path = $"{cachePath}{config.bundleName}_{version}.{CachedBundle.Extension}";
        SafeFile.Write(path, bundle);
        // Parsing the path turns the version text into a number: "7" for the map gives
        // "map_7.bundle" and an entry with version 7.
        if (CachedBundle.Parse(path) is { } cached) cacheDirectoryContent.Add(cached);
    }

    public void LoadAll()
    {
        Log.Info("Loading all from memory");
        foreach (var cached in cacheDirectoryContent) _shelf.Open(cached.filePath);
    }

    /// <summary>The newest version of the bundle.</summary>
    CachedBundle? Find(BundleConfig bundle) =>
        cacheDirectoryContent.Where(cached => cached.bundleName == bundle.bundleName).MaxBy(static cached => cached.fileVersion);

    void Delete(CachedBundle cached)
    {
        // The list comes first: if the file cannot be deleted, this run no longer uses it, though
        // the next refresh lists it again.
        cacheDirectoryContent.Remove(cached);
        try { File.Delete(cached.filePath); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{cached.filePath} cannot be deleted: {error.Message}");
        }
    }

    static bool IsBundle(string path)
    {
        var name = Path.GetFileName(path);
        if (name.Split('.')[^1] == CachedBundle.Extension) return true;
        if (name != GameVersionBundlesConfig.FileName) Log.Info($"A file with an unexpected extension lies among the bundles and will be ignored: {name}");
        return false;
    }
}
