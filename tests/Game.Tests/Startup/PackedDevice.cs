/*
 * Simulates a device, its cloud and its shipped packs in one temporary folder, so that tests can
 * start the game's download services repeatedly. Start ends the previous session and builds a new
 * world with new services over the same folder, which is how the cache outlives a restart. It
 * returns the service's unfinished task; the world moves on only when RunUntil, StopAtDownload or
 * Wait steps it. Messages of the current session gather in Told. Pack and PackFair write the packs
 * that the services find, and Play reads the installed texts back.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text.Json;

namespace Fenholt.Tests;

/// <summary>A device with the services that install bundles, and small packs for the tests.</summary>
sealed class PackedDevice : IDisposable
{
    public static readonly ResourcesBundleConfig Music = new("music", ResourcesBundleConfig.ResourceType.Music);
    /// <summary>
    /// The level depends on the music, so loading it opens both bundles.
    /// </summary>
    public static readonly SceneBundleConfig Land = new("level", "Level", Music);
    public static readonly SceneBundleConfig Fair = new("fair", "Fair");

    readonly TempFolder _folder = new();
    World? _world;
    LocalDownloads? _downloads;
    Preferences? _preferences;

    /// <summary>
    /// The art library belongs to the device, not to a session, and is shared by the worlds that
    /// Start builds.
    /// </summary>
    public PackedDevice() => Art = new ArtLibrary(new ArtOptions { Folder = _folder["content/art"] }, new Atlas { KeepsPixels = false });

    public CloudConnection Connection { get; private set; } = null!;
    public BundlesManager Bundles { get; private set; } = null!;
    public ArtLibrary Art { get; }
    public ICloudPlatform Platform { get; private set; } = null!;
    public ICloudStorage Storage { get; private set; } = null!;
    public ContentCatalogue Content { get; private set; } = null!;
    public RemoteSceneLoderResetLoadBut StartAnew { get; private set; } = null!;

    /// <summary>All messages that the player could read, without repetitions.</summary>
    public List<string> Told { get; } = [];

    /// <summary>
    /// Sorted, because the order in which a folder lists its files is not guaranteed. Throws if the
    /// cache folder does not exist.
    /// </summary>
    public string[] Cached => [.. Directory.GetFiles(_folder["device/Cache/Bundles"]).Select(static path => Path.GetFileName(path)).Order()];
    public string Shipped => _folder["packs/ver 0.1.0 bundles pack"];
    /// <summary>
    /// The folder "test" matches the name of the app that Start creates in the cloud. Below it the
    /// path is the same as for the shipped packs.
    /// </summary>
    public string Cloud => _folder["cloud/test/packs/ver 0.1.0 bundles pack"];
    public string this[string name] => _folder[name];

    /// <param name="bundles">Each with its version and the text of its only file.</param>
    public static void Pack(string folder, params (BundleConfig Bundle, int Version, string Text)[] bundles)
    {
        Directory.CreateDirectory(folder);
        foreach (var (bundle, _, text) in bundles)
        {
            var path = Path.Combine(folder, bundle.bundleName + ".bundle");
            // ZipFile.Open in create mode fails if the file exists, and tests pack into the same
            // folder again.
            File.Delete(path);
            using var archive = ZipFile.Open(path, ZipArchiveMode.Create);
            // Without compression the file is at least as long as the text, which lets tests
            // choose its size. The writer is disposed before the archive, so the text is flushed
            // into the entry in time.
            using var writer = new StreamWriter(archive.CreateEntry($"art/{bundle.bundleName}.txt", CompressionLevel.NoCompression).Open());
            writer.Write(text);
        }
        // The game version is the second word of the folder's name: "ver 0.1.0 bundles pack" gives
        // 0.1.0. The pack's version is the sum of its bundle versions, so music 1 and level 3 give
        // 4, and raising one bundle raises the pack.
        File.WriteAllText(Path.Combine(folder, "info.packconf"), $$"""
            {
              "$type": "System.Diagnostics.Process",
              "game_version": "{{Path.GetFileName(folder).Split(' ')[1]}}",
              "latest_bundle_pack_version": "{{bundles.Sum(static bundle => bundle.Version)}}",
              "bundles_pack_required_versions": { {{string.Join(", ", bundles.Select(static bundle => $"\"{bundle.Bundle.bundleName}\": {bundle.Version}"))}} }
            }
            """);
    }

    /// <summary>Packs the fair, a scene that is downloaded separately, into a folder.</summary>
    public static void PackFair(string folder, int version, string text)
    {
        Pack(folder, (Fair, version, text));
        // Built after Pack, because the entry holds the length of the finished bundle file.
        var catalogue = JsonSerializer.SerializeToUtf8Bytes(new[]
        {
            new ContentLocation(
                "The fair", $"cloud://{Path.GetFileName(folder)}/fair.bundle", typeof(CloudStorageBundleProvider).FullName!,
                new FileInfo(Path.Combine(folder, "fair.bundle")).Length, version),
        });
        File.WriteAllBytes(Path.Combine(folder, "catalogue.json"), catalogue);
        // The hash covers exactly the bytes written as the catalogue. Changing that file alone,
        // even by a space, makes the two disagree.
        File.WriteAllText(Path.Combine(folder, "catalogue.hash"), Convert.ToHexString(SHA256.HashData(catalogue)));
    }

    /// <summary>Can be called repeatedly.</summary>
    public Task<OperationEndStatus> Start(string version = "v.0.1.0", bool downloadAllAtOnce = true, Action<CloudConnection>? network = null) =>
        Start(version, network, new BundlesBackgroundDownloader { downloadAllAtOnce = downloadAllAtOnce });

    /// <summary>
    /// "The fair" has to equal the name that PackFair gives its entry in the catalogue, as the
    /// scene's content is looked up by it.
    /// </summary>
    public Task<OperationEndStatus> StartFair(Action<CloudConnection>? network = null) => Start("v.0.1.0", network, new RemoteSceneLoader
    {
        sceneCatalog = new() { scenes = [new("Fair", "Fair", Fair, SceneCatalogEntry.Type.Remote, "The fair")] },
    });

    Task<OperationEndStatus> Start<T>(string version, Action<CloudConnection>? network, T service) where T : Component, IInitWithProgress
    {
        // The old session is disposed before new services open the same preferences and downloads.
        Quit();
        Told.Clear();
        // The field is read when a call needs a frame, not here; the world is created further
        // down.
        Connection = new CloudConnection(() => _world!.Tasks.NextFrame());
        // Faults and latency are set before a service gets the connection, so they already apply
        // to its first call.
        network?.Invoke(Connection);
        _preferences = new Preferences(_folder["device/preferences"]);
        _downloads = new LocalDownloads(_folder["device/downloads"], Connection, static path => ContentBundle.Open(path) is not null);
        var cloud = new LocalCloud(_folder["cloud"], _folder["data"], _folder["packs"], new ProtectedPreferences(_folder["device/account"]), Connection);
        Platform = cloud;
        Storage = cloud.CreateApp(new("test"))!.Storage;
        Bundles = new BundlesManager { gameRequiredBundles = [Music, Land] };
        Content = new ContentCatalogue(_folder["device/Cache/Content"]);
        var services = new SceneObject { Components = { new BundlesManagerInstaller { BundlesManager = Bundles }, service } };
        var button = new SceneObject { Active = false, Components = { new Button() } };
        // Only a remote scene has the restart button's component; StartAnew is not set when
        // bundles are started.
        if (service is RemoteSceneLoader remote) services.Add(StartAnew = new() { but = button.Require<Button>(), remSceneLoader = remote });
        _world = new World(new WorldOptions
        {
            Language = English.Language,
            Scenes =
            [
                new("boot", scene =>
                {
                    scene.Add(services);
                    scene.Add(button);
                }),
            ],
            Install = bindings =>
            {
                bindings.Bind(new AppHost(version, _folder["device"]) { HasPlayer = true });
                bindings.Bind(_preferences);
                bindings.Bind<ICloudPlatform>(cloud);
                bindings.Bind<IBackgroundDownloads>(_downloads);
                bindings.Bind(new BundleShelf(Art.Files));
                bindings.Bind(Content);
                bindings.Bind(new ShippedPack(_folder["packs"], version));
            },
        });
        // Attached before Initialize runs, so the first message is not missed.
        service.onProgressChanged += progress =>
        {
            var message = progress.message.In(English.Language);
            // Only a repetition directly after the same message is dropped. A message that returns
            // after another one is added again, and tests count on that.
            if (Told.LastOrDefault() != message) Told.Add(message);
        };
        _world.Scenes.Load("boot");
        _world.Step(0);
        Task<OperationEndStatus>? start = null;
        // Posted so that the service begins inside a step of the world. The step after it runs the
        // action and thereby sets the task that is returned; a length of 0 lets no game time pass.
        _world.Tasks.Post(() => start = service.Initialize());
        _world.Step(0);
        return start!;
    }

    public void StartToEnd(string version = "v.0.1.0", bool downloadAllAtOnce = true, Action<CloudConnection>? network = null)
    {
        var start = Start(version, downloadAllAtOnce, network);
        RunUntil(() => start.IsCompleted);
        Assert.Equal(OperationEndStatus.Success, start.Result);
    }

    public void RunUntil(Func<bool> isSo)
    {
        for (var limit = DateTime.UtcNow.AddSeconds(30); !isSo();)
        {
            // The limit is 30 seconds of real time, not of game time. A test that hangs fails with
            // the messages told so far.
            Assert.True(DateTime.UtcNow < limit, string.Join("\n", Told));
            // Pending calls are given time to finish before each step, so game time does not run
            // ahead of the cloud.
            Connection.WaitForAll(TimeSpan.FromSeconds(10));
            _world!.Step(0.05f);
        }
    }

    /// <summary>Runs until the player is told of a download. The download waits until the returned action is called.</summary>
    public Action StopAtDownload()
    {
        while (true)
        {
            // The connection is stopped before each step, so calls begun in it hang. If nothing
            // was told, they are released and finished, and the next step is tried. The first
            // message thus appears while its download is still held back.
            var goOn = Connection.Stop();
            _world!.Step(0.05f);
            if (Told.Count > 0) return goOn;
            goOn();
            Connection.WaitForAll(TimeSpan.FromSeconds(10));
        }
    }

    /// <summary>Lets time pass while the cloud does not answer.</summary>
    public void Wait(float seconds)
    {
        // Unlike RunUntil, this does not wait for the connection, so a held download stays held
        // while timers run.
        for (var left = seconds; left > 0; left -= 0.05f) _world!.Step(0.05f);
    }

    /// <summary>Opens the bundles of a level and returns their texts.</summary>
    public string Play()
    {
        Assert.Equal(BundleLoadingOperationStatus.Success, Bundles.LoadFromCacheWithAllDependencies(Land));
        // Trailing dots are only filler for size. A level made of dots therefore gives an empty
        // text, and with the music "hymn" the result is " hymn".
        var read = new[] { Land.bundleName, Music.bundleName }.Select(name => System.Text.Encoding.UTF8.GetString(Art.Files.Read(name + ".txt")!).TrimEnd('.'));
        var text = string.Join(" ", read);
        // Closes what was opened, so that Play can be repeated and leaves no bundle in use.
        Bundles.UnloadBundleWithAllDependencies(Land);
        return text;
    }

    public void Quit()
    {
        // The world goes first, as its components use the downloads and preferences. Does nothing
        // before the first start, and leaves the folder for the next one.
        _world?.Dispose();
        _downloads?.Dispose();
        _preferences?.Dispose();
        _world = null;
    }

    public void Dispose()
    {
        // The services have files in the folder, so they are ended before it is disposed.
        Quit();
        _folder.Dispose();
    }
}
