/*
 * Fetches the content of the remote scenes at startup and keeps trying until it is complete or
 * shipped content can stand in. Initialize hooks the cloud providers into the ContentCatalogue,
 * points it at the pack for this program version and hands over to DownloadRemoteScenes, which
 * repeats Download passes and decides by their Pass value whether to go on. ResetLoading only sets
 * a flag, which the polling loop in Download picks up. RemoteSceneLoderResetLoadBut listens to the
 * progress reports and offers that reset when they stall.
 */
using System.Globalization;

namespace Fenholt.Startup;

/// <summary>
/// Downloads the content of remote scenes. It retries after errors, unless the content that came with the program can be
/// used instead.
/// </summary>
public sealed class RemoteSceneLoader : Component, IInitWithProgress
{
    /// <summary>
    /// Longest pause between two progress reports of a download; its end or a reset cuts the pause
    /// short.
    /// </summary>
    const int Poll = 250;

    /// <summary>After this many failures the content that came with the program is used until the next start.</summary>
    const int Patience = 2;

    public required SceneCatalog sceneCatalog;
    public bool disabled;

    ContentCatalogue _content = null!;
    IBackgroundDownloads _downloads = null!;
    ICloudPlatform _cloud = null!;
    ShippedPack _shipped = null!;
    AppHost _host = null!;
    ContentDownload? downloadingOperation;
    bool resetLoading;

    public bool criticalService { get; init; }
    public event Action<InitProgress>? onProgressChanged;
    public bool additionalLoging { get; }
    public bool IsLoading { get; private set; }

    [Inject]
    public void Construct(ContentCatalogue content, IBackgroundDownloads downloads, ICloudPlatform cloud, ShippedPack shipped, AppHost host) =>
        (_content, _downloads, _cloud, _shipped, _host) = (content, downloads, cloud, shipped, host);

    /// <summary>Without a player, as for pictures, the content that came with the program is used at once.</summary>
    public async Task<OperationEndStatus> Initialize()
    {
        if (disabled || !_host.HasPlayer) return OperationEndStatus.Success;
        Log.Info("Remote scene loading started");
        var cloud = new CloudContent(_content, _cloud) { LogLevel = LogLevel.Log };
        var addresses = new CloudStorageUrlCache(cloud);
        // Registered before Source is set, because the location from FindCatalogue names
        // CloudStorageCatalogueProvider as its provider.
        _content.Providers.AddRange(
            [new CloudStorageBundleProvider(_content, _downloads, cloud), new CloudStorageCatalogueProvider(cloud), new CloudStorageHashProvider(cloud)]);
        _content.InternalIdTransform = addresses.IdTransformFunc;
        _content.WebRequestOverride = addresses.GetWebRequestFunc;
        _content.Source = await FindCatalogue();
        cloud.FinishSetUp();
        IsLoading = true;
        // The finally also covers a download that throws; the reset button hides once IsLoading is
        // false.
        try { return await DownloadRemoteScenes(cloud); }
        finally { IsLoading = false; }
    }

    /// <summary>Restarts the running download.</summary>
    public void ResetLoading()
    {
        resetLoading = true;
        Report(Phrase.Of("packs.again"));
    }

    /// <summary>The catalogue's version changes with each update of the game or of the pack that comes with it.</summary>
    async Task<ContentLocation> FindCatalogue()
    {
        var pack = _cloud.App!.Storage.Root.Child(BundleInstruments.getPackNameByAppversion(_host.Version));
        // TryParse leaves 0 if the version is missing or not a number, so the catalogue can still
        // be located.
        _ = int.TryParse((await _shipped.Versions)?.latest_bundle_pack_version, CultureInfo.InvariantCulture, out var version);
        return new(pack.Path, pack.Child("catalogue.json").Location, typeof(CloudStorageCatalogueProvider).FullName!, Version: version);
    }

    async Task<OperationEndStatus> DownloadRemoteScenes(CloudContent cloud)
    {
        var scenes = sceneCatalog.getRemoteScenes();
        if (scenes.Count == 0) throw new InvalidOperationException("The catalogue of scenes has none to download.");
        Log.Info("Prewarming dependencies");
        var dependencies = cloud.PrewarmDependencies(scenes[0]);
        await World.Tasks.WaitWhile(() => !dependencies.IsCompleted);
        Log.Info("Dependencies prewarmed");
        for (var failures = 0; ;)
        {
            var pass = await Download(scenes);
            if (pass == Pass.Done) break;
            // Only failed passes count; a reset goes straight to the next pass. With a Patience of
            // 2, the first failure gives 1 < 2 and retries, and the second checks for shipped
            // content. If even one scene lacks it, the loop goes on and checks again after each
            // further failure.
            if (pass != Pass.Failed || ++failures < Patience || !sceneCatalog.scenes.TrueForAll(HasOwnContent)) continue;
            Log.Warning("Using the scenes' content that came with the game for now");
            return OperationEndStatus.Success;
        }
        // Reached only after a pass that got through all scenes; the fallback above returns
        // earlier and leaves old content in place.
        _content.DeleteOld();
        Log.Info("Remote scenes are loaded");
        return OperationEndStatus.Success;
    }

    /// <summary>
    /// The &amp;&amp; binds first: a local scene always counts, a remote one only if it has a main
    /// bundle and the shipped pack contains it.
    /// </summary>
    bool HasOwnContent(SceneCatalogEntry scene) =>
        scene.type == SceneCatalogEntry.Type.Local || scene.sceneMainBundle is { } bundle && _shipped.Has(bundle);

    /// <summary>Each attempt starts with the first scene. Complete scenes are skipped.</summary>
    async Task<Pass> Download(IReadOnlyList<string> scenes)
    {
        foreach (var scene in scenes)
        {
            var size = _content.GetDownloadSizeAsync(scene);
            await World.Tasks.WaitWhile(() => !size.IsCompleted);
            if (!size.IsCompletedSuccessfully)
            {
                Log.Error($"Get Download size failed because of error: {size.Exception?.InnerException?.Message}");
                Log.Error("Error getting file size. Restarting download");
                await World.Tasks.Delay(1000, this);
                return Pass.Failed;
            }
            // Zero means that nothing is left to download. Skipping it also keeps the divisions by
            // the size below away from zero.
            if (size.Result == 0) continue;

            downloadingOperation = _content.DownloadDependencies(scene);
            while (!downloadingOperation.IsDone)
            {
                if (resetLoading)
                {
                    downloadingOperation.Release();
                    resetLoading = false;
                    Log.Info("Remote scene loading reset");
                    return Pass.Reset;
                }
                // Sent on each round even if nothing arrived, because the reset button recognises
                // a standstill by repeated equal percentages. The fraction is per scene: 1,500,000
                // of 6,000,000 bytes gives 0.25 and the texts 1500 and 6000.
                onProgressChanged?.Invoke(RemoteSceneLoaderProgress.Of(downloadingOperation.Downloaded, scene, size.Result));
                if (additionalLoging)
                    Log.Info($"Downloaded:\nstatus.DownloadedBytes/getDownloadSize.Result {downloadingOperation.Downloaded}/{size.Result}\n" +
                        $"status.Percent {(float)downloadingOperation.Downloaded / size.Result}");
                var pause = World.Tasks.Delay(Poll, this);
                await World.Tasks.WaitWhile(() => !pause.IsCompleted && !downloadingOperation.IsDone && !resetLoading);
            }
            if (downloadingOperation.Error is { } error)
            {
                Log.Error($"Downloading the dependencies of {scene} went wrong: {error.Message}");
                Report(Phrase.Of("packs.wrong"));
                await World.Tasks.Delay(1500, this);
                Log.Error("Restarting scene loading");
                return Pass.Failed;
            }
            downloadingOperation.Release();
            Log.Info($"Scene {scene} is loaded");
        }
        return Pass.Done;
    }

    void Report(Phrase message) => onProgressChanged?.Invoke(new RemoteSceneLoaderProgress(message));

    enum Pass { Done, Failed, Reset }
}
