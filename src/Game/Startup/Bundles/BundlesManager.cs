/*
 * Decides which required bundles must be downloaded, and opens and closes bundles together with
 * their dependencies. Init must come first, as it supplies the shelf, the shipped pack and the
 * cache. getLocalBundlesStatus then compares the cache with the required versions, and its caller
 * can fetch what is missing through remoteLoader. Loading goes depth first and records each opened
 * bundle in loadedBundles; unloading works out from that list what the remaining bundles still
 * need.
 */
namespace Fenholt.Startup;

public enum BunleStatus { UpToDate, NotLoaded, Outdated }

public enum BundleLoadingOperationStatus { Success, Failed }

public sealed record BundleLocalConfiguration(BundleConfig bundleConfig, BunleStatus status);

/// <summary>Opens the bundles of scenes, and closes them when no scene needs them any more.</summary>
public sealed partial class BundlesManager
{
    /// <summary>
    /// A bundle stands after its dependencies, because Load adds it once they are open.
    /// </summary>
    readonly List<LoadedBundle> loadedBundles = [];
    BundleShelf _shelf = null!;

    /// <summary>Checked and downloaded in this order.</summary>
    public List<BundleConfig> gameRequiredBundles = [];

    /// <summary>Null if the device does not allow writing files.</summary>
    public BundlesCache? bundleCache { get; private set; }

    /// <inheritdoc cref="bundleCache"/>
    public RemoteLoader? remoteLoader { get; private set; }
    public ShippedPack Shipped { get; private set; } = null!;

    public IEnumerable<BundleConfig> Open => loadedBundles.Select(static loaded => loaded.bundleConfig);

    /// <summary>
    /// The shelf and the shipped pack are set before the cache is created, which can throw. After
    /// such a failure bundleCache stays null, and Load still opens shipped bundles.
    /// </summary>
    public void Init(string dataFolder, BundleShelf shelf, ShippedPack shipped, IBackgroundDownloads downloads)
    {
        (_shelf, Shipped) = (shelf, shipped);
        bundleCache = new BundlesCache(dataFolder, shelf);
        remoteLoader = new RemoteLoader(bundleCache, downloads);
    }

    /// <summary>
    /// Not a mere query: StatusOf also deletes cached versions above the required ones. It needs
    /// bundleCache, so Init must have succeeded.
    /// </summary>
    public List<BundleLocalConfiguration> getLocalBundlesStatus(GameVersionBundlesConfig gameVerBundlesConfig) =>
        [.. gameRequiredBundles.Select(bundle => new BundleLocalConfiguration(bundle, StatusOf(bundle, gameVerBundlesConfig)))];

    public BundleLoadingOperationStatus LoadFromCacheWithAllDependencies(BundleConfig config) => Load(config, isAsked: true);

    public void UnloadBundleWithAllDependencies(BundleConfig config)
    {
        var release = WithDependencies(config);
        // If bundles A and B both need C, releasing A leaves C open: B is not in the release, and
        // its dependencies bring C into this set.
        var keep = Open.Where(open => !release.Contains(open)).SelectMany(WithDependencies).ToHashSet();
        foreach (var loaded in loadedBundles.Where(loaded => !keep.Contains(loaded.bundleConfig)).ToArray())
        {
            loaded.UnloadBundleFromMemory(_shelf);
            loadedBundles.Remove(loaded);
        }
    }

    BunleStatus StatusOf(BundleConfig bundle, GameVersionBundlesConfig versions)
    {
        // Must run before the cache is searched. If 5 is required and only 7 is cached, 7 is
        // deleted and the status becomes NotLoaded. Without an entry, required is 0, so a cached
        // version from 0 up counts as UpToDate.
        if (versions.bundles_pack_required_versions.TryGetValue(bundle.bundleName, out var required)) bundleCache!.DeleteAbove(bundle, required);
        else Log.Error($"gameVerBundlesConfig does not contain info for bundle \"{bundle.bundleName}\"");
        if (!bundleCache!.IsBundlePresentInCache(bundle)) return BunleStatus.NotLoaded;
        return bundleCache.getCachedBundleVer(bundle) < required ? BunleStatus.Outdated : BunleStatus.UpToDate;
    }

    /// <param name="isAsked">True if the scene itself needs the bundle, false if another bundle does.</param>
    BundleLoadingOperationStatus Load(BundleConfig config, bool isAsked)
    {
        // A name is opened once, however many bundles need it; nothing counts the users.
        if (Open.Any(open => open.bundleName == config.bundleName))
        {
            if (!isAsked) Log.Warning("Trying to load bundle that is already loaded");
            return BundleLoadingOperationStatus.Success;
        }
        // Dependencies must not form a circle, because a bundle is listed only after they have
        // been opened.
        foreach (var dependency in config.dependencies)
            if (Load(dependency, isAsked: false) == BundleLoadingOperationStatus.Failed)
            {
                Log.Error($"Dependency \"{dependency.bundleName}\" load failed");
                return BundleLoadingOperationStatus.Failed;
            }
        // If the cached file is damaged, use the one that came with the program until the next start.
        if ((bundleCache?.LoadFromCache(config) ?? _shelf.Open(Shipped.PathOf(config))) is not { } bundle) return BundleLoadingOperationStatus.Failed;
        loadedBundles.Add(new(bundle, config));
        return BundleLoadingOperationStatus.Success;
    }

    /// <summary>The bundle itself first, then its dependencies, each of them once.</summary>
    static List<BundleConfig> WithDependencies(BundleConfig config)
    {
        var found = new List<BundleConfig>();
        Visit(config);
        return found;

        void Visit(BundleConfig bundle)
        {
            // Ends shared branches and circles alike. If A needs B and C, and both need D, the
            // result is A, B, D, C.
            if (found.Contains(bundle)) return;
            found.Add(bundle);
            foreach (var dependency in bundle.dependencies) Visit(dependency);
        }
    }

    sealed record LoadedBundle(ContentBundle bundle, BundleConfig bundleConfig)
    {
        public void UnloadBundleFromMemory(BundleShelf shelf) => shelf.Close(bundle);
    }
}
