/*
 * Brings the bundles on this device up to the versions that the game needs. The flow first
 * finishes downloads left from the previous session, then takes a version list from the cache, the
 * cloud or the shipped pack, and then loads what is missing. Failed downloads are logged rather
 * than thrown: LoadMissing compares the local bundles with the list again and repeats the rest.
 * All downloads are wrapped, polled until they end, passed to Finish and disposed of.
 */
using System.Globalization;

namespace Fenholt.Startup;

/// <summary>
/// Downloads the bundles that this version of the game needs, before the first scene that uses them.
/// It retries after errors, unless the bundles that came with the program can be used instead.
/// </summary>
public sealed class BundlesBackgroundDownloader : Component, IInitWithProgress
{
    /// <summary>
    /// Milliseconds before each repeated attempt. The first attempt starts without a pause.
    /// </summary>
    const int restartLoadDelay = 3000;

    /// <summary>After this many attempts the bundles that came with the program are used until the next start.</summary>
    const int Patience = 2;

    /// <summary>The preferences key of the version that came with the program when the cloud was last asked.</summary>
    const string ShippedPackKey = "shipped_pack";

    /// <summary>If false, bundles are downloaded one after another, which is slower.</summary>
    public bool downloadAllAtOnce = true;

    BundlesManager buhndlesManager = null!;
    IBackgroundDownloads _downloads = null!;
    ICloudPlatform _cloud = null!;
    AppHost _host = null!;
    Preferences _preferences = null!;

    public bool criticalService { get; init; }
    public event Action<InitProgress>? onProgressChanged;

    /// <summary>
    /// On a device without a cache the first use throws, which ends Initialize with an exception
    /// instead of a status.
    /// </summary>
    BundlesCache Cache => buhndlesManager.bundleCache ?? throw new IOException("This device keeps no bundles.");

    [Inject]
    public void Construct(BundlesManager buhndlesManager) => this.buhndlesManager = buhndlesManager;

    [Inject]
    public void ConstructPlatform(IBackgroundDownloads downloads, ICloudPlatform cloud, AppHost host, Preferences preferences) =>
        (_downloads, _cloud, _host, _preferences) = (downloads, cloud, host, preferences);

    /// <summary>Without a player, as for pictures, the bundles that came with the program are used at once.</summary>
    public async Task<OperationEndStatus> Initialize()
    {
        Log.Info($"App version: {_host.Version}");
        if (_host.HasPlayer) await NormalDownloadFlow();
        return OperationEndStatus.Success;
    }

    async Task NormalDownloadFlow()
    {
        Log.Info("Bundle sync started");
        // Comes before the search for missing bundles, so that one already on its way is not
        // requested a second time.
        await FinishPreviousDownloads();

        Log.Info("Syncing local bundles with database");
        var pack = _cloud.App!.Storage.Root.Child(BundleInstruments.getPackNameByAppversion(_host.Version));
        Log.Info($"Actual package is \"{pack.Path}\" ");
        if (await FindBundleVerConfig(pack) is not { } versions)
        {
            // Neither cache, cloud nor shipped pack gave a version list, so it is unknown what to
            // load. The loop has no exit of its own: the message stays, and Initialize does not
            // report success.
            while (true)
            {
                Report(Phrase.Of("packs.no-version"));
                await World.Tasks.Delay(1000, this);
            }
        }
        await LoadMissing(versions, pack);
        Cache.RefreshLinksToLocalStorage();
        // Comes last, so older bundles stay in the cache while their successors are loading.
        Cache.FindAndDeleteAllOlderBundlesFromCache();
    }

    async Task FinishPreviousDownloads()
    {
        BackgroundDownloadWithCallback[] previous = [.. _downloads.Downloads.Select(static download => new BackgroundDownloadWithCallback(download))];
        // WaitForAllDownloads throws on an empty list, so this return is needed as well as quick.
        if (previous.Length == 0) return;
        Log.Info("Tracking downloads from previous session");
        if (downloadAllAtOnce) await WaitForAllDownloads(previous, 0);
        else
            foreach (var download in previous)
            {
                await WaitUntilDownloadEnds(download, Phrase.Of("packs.previous"));
                download.Dispose();
            }
        Cache.RefreshLinksToLocalStorage();
    }

    /// <summary>Asks the cloud only after an update of the game or of the pack that comes with it.</summary>
    async Task<GameVersionBundlesConfig?> FindBundleVerConfig(StorageReference pack)
    {
        var shipped = await buhndlesManager.Shipped.Versions;
        var shippedPack = shipped?.latest_bundle_pack_version ?? "";
        // The cached list is used only if the shipped pack is the one noted at the last answer
        // from the cloud, and the list was made for this game version. For "beta v.0.1.5" its
        // game_version must be "0.1.5".
        if (_preferences.GetString(ShippedPackKey) == shippedPack && await Cache.tryGetVersionConfigFromCache() is { } cached
            && cached.game_version == BundleInstruments.getPureVersionCodeFromAppversion(_host.Version))
            return cached;
        // Without an answer the shipped list serves, which may be null too. The key stays
        // unchanged, so this start does not count as having asked the cloud.
        if (await LoadRemoteBundleVerConfig(pack) is not { } remote) return shipped;
        _preferences.SetString(ShippedPackKey, shippedPack);
        return remote;
    }

    Task<GameVersionBundlesConfig?> LoadRemoteBundleVerConfig(StorageReference pack) =>
        buhndlesManager.remoteLoader!.LoadGameVersionBundleConfig(pack.Child(GameVersionBundlesConfig.FileName));

    async Task LoadMissing(GameVersionBundlesConfig versions, StorageReference pack)
    {
        // Missing runs anew before each attempt, and an empty list ends the loop. The first bundle
        // is named only for the message.
        for (var attempt = 0; Missing(versions) is [var first, ..] missing; attempt++)
        {
            // Attempts 0 and 1 download. At attempt 2 the shipped bundles take over, provided that
            // they include every missing one; otherwise downloading goes on.
            if (attempt == Patience && missing.TrueForAll(buhndlesManager.Shipped.Has))
            {
                Log.Warning($"Using the bundles that came with the game for now: {string.Join(", ", missing.Select(static bundle => bundle.bundleName))}");
                return;
            }
            if (attempt > 0)
            {
                Log.Info("Restarting bundle downloading");
                Report(Phrase.Of("packs.restarting", ("bundle", first.bundleName)));
                await World.Tasks.Delay(restartLoadDelay, this);
            }
            await (downloadAllAtOnce ? LoadAllBundles(missing, versions, pack) : LoadBundlesOneByOne(missing, versions, pack));
            // Has to precede the next call of Missing, so that the check can find the files just
            // downloaded.
            Cache.RefreshLinksToLocalStorage();
        }
    }

    List<BundleConfig> Missing(GameVersionBundlesConfig versions)
    {
        var missing = new List<BundleConfig>();
        foreach (var (bundle, status) in buhndlesManager.getLocalBundlesStatus(versions))
        {
            Log.Info($"Bundle status {status}");
            // Any other status counts as missing, so a bundle that is present but not up to date
            // is loaded again.
            if (status == BunleStatus.UpToDate) continue;
            Log.Info($"Loading {bundle.bundleName}");
            missing.Add(bundle);
        }
        return missing;
    }

    async Task LoadBundlesOneByOne(List<BundleConfig> bundles, GameVersionBundlesConfig versions, StorageReference pack)
    {
        // Stops at the first failure. The remaining bundles are still missing at the next attempt,
        // which lists them again.
        foreach (var bundle in bundles)
            if (!await LoadBundleFull(bundle, versions, pack))
                return;
    }

    async Task<bool> LoadBundleFull(BundleConfig bundle, GameVersionBundlesConfig versions, StorageReference pack)
    {
        if (await startBundleDownloadingProcess(bundle, versions, pack) is not { } download) return false;
        var isDone = await WaitUntilDownloadEnds(download, Phrase.Of("packs.one", ("bundle", bundle.bundleName)));
        download.Dispose();
        return isDone;
    }

    async Task LoadAllBundles(List<BundleConfig> bundles, GameVersionBundlesConfig versions, StorageReference pack)
    {
        var downloads = new List<BackgroundDownloadWithCallback>();
        foreach (var bundle in bundles)
            if (await startBundleDownloadingProcess(bundle, versions, pack) is { } download)
                downloads.Add(download);
        // Bundles that failed to start are not in the list, so it can be empty, which
        // WaitForAllDownloads does not accept.
        if (downloads.Count > 0) await WaitForAllDownloads(downloads, 0);
    }

    async Task<BackgroundDownloadWithCallback?> startBundleDownloadingProcess(BundleConfig bundle, GameVersionBundlesConfig versions, StorageReference pack)
    {
        Report(Phrase.Of("packs.starting", ("bundle", bundle.bundleName)));
        // A missing entry is logged but does not stop the download: version then holds its
        // default.
        if (!versions.bundles_pack_required_versions.TryGetValue(bundle.bundleName, out var version)) Log.Error("BundleVersion not found. Using default - 0");
        if (await buhndlesManager.remoteLoader!.StartLoadBundleBackgroundProcess(bundle, version, pack) is { } download) return new(download);
        Log.Error($"Downloading of bundle \"{bundle.bundleName}\" failed to start");
        return null;
    }

    async Task<bool> WaitUntilDownloadEnds(BackgroundDownloadWithCallback download, Phrase messageStart)
    {
        // Reports and pauses at least once, even if the download has already ended. Disposing is
        // left to the caller, unlike in WaitForAllDownloads.
        do
        {
            Report(Phrase.Of("packs.progress", ("what", messageStart), ("percent", Percent(download.progress))));
            await World.Tasks.Delay(300, this);
        }
        while (IsOnItsWay(download));
        return Finish(download);
    }

    /// <summary>Returns when no download is running any more. Failed downloads are repeated by the next attempt.</summary>
    /// <param name="count">The number of downloads that the progress refers to; 0 for all of the list.</param>
    async Task WaitForAllDownloads(IReadOnlyList<BackgroundDownloadWithCallback> downloads, int count)
    {
        if (downloads.Count == 0) throw new ArgumentException("WaitForAllDownloads received zero loading processes or null. This is not supposed to happen");
        if (count == 0) count = downloads.Count;
        var pending = downloads.ToList();
        while (pending.Count > 0)
        {
            // FindAll returns a new list, so pending can shrink inside the loop.
            foreach (var ended in pending.FindAll(static download => !IsOnItsWay(download)))
            {
                Finish(ended);
                pending.Remove(ended);
            }
            // Each ended download counts as 1, even a failed one. With four in all, one ended and
            // three half done, this is (1.5 + 4 - 3) / 4 = 0.625.
            var share = (pending.Sum(static download => download.progress) + count - pending.Count) / count;
            Report(Phrase.Of("packs.progress", ("what", Phrase.Of("packs.all")), ("percent", Percent(share))));
            var pause = World.Tasks.Delay(100, this);
            // Waits for the pause or for the end of a download, whichever comes first. The count
            // is tested because TrueForAll is true for an empty list, which would hold up the end
            // by a whole pause.
            await World.Tasks.WaitWhile(() => !pause.IsCompleted && pending.Count > 0 && pending.TrueForAll(IsOnItsWay));
        }
        // Disposes of the whole list here, so callers must not use the downloads afterwards.
        foreach (var download in downloads) download.Dispose();
    }

    static bool IsOnItsWay(BackgroundDownloadWithCallback download) => download.status == DownloadStatus.Downloading;

    /// <summary>
    /// Call it once for each download, and only after its end: it invokes the callback, and it logs
    /// every status other than Done as a failure.
    /// </summary>
    static bool Finish(BackgroundDownloadWithCallback download)
    {
        if (download.status == DownloadStatus.Done) download.InvokeLoadFinish();
        else Log.Error($"Bundle loading failed due to: {download.error}");
        return download.status == DownloadStatus.Done;
    }

    void Report(Phrase message) => onProgressChanged?.Invoke(new RemoteSceneLoaderProgress(message));

    /// <summary>
    /// Takes a share from 0 to 1, so 0.625 gives "62.5". The invariant culture keeps the decimal
    /// point the same on every system.
    /// </summary>
    static string Percent(float share) => (share * 100).ToString("0.0", CultureInfo.InvariantCulture);
}
