using System.Diagnostics;
using Fenholt.Scenes;

namespace Fenholt;

public sealed record GameSetup
{
    /// <summary>The art, data and sound files that lie beside the program.</summary>
    public static string ShippedContent { get; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>The content to use. Tests and tools can choose another folder.</summary>
    public string ContentFolder { get; init; } = ShippedContent;

    /// <summary>For saves, accounts and preferences.</summary>
    public required string DataFolder { get; init; }

    /// <summary>
    /// The folder of the game's cloud. Several computers can share one to play the same village.
    /// Null: the folder that was chosen last, or one beside the saves.
    /// </summary>
    public string? CloudFolder { get; init; }

    /// <summary>The name under which the player signs in to the cloud. Null: the name that was given last, if any.</summary>
    public string? Player { get; init; }

    /// <summary>The language until the player chooses another one, such as "en". English by default.</summary>
    public string? Language { get; init; }

    public string Version { get; init; } = "v.0.1.0";

    /// <summary>Null if nothing is drawn.</summary>
    public ArtLibrary? Art { get; init; }
    public int? Seed { get; init; }

    /// <summary>Whether there is a player who can answer questions.</summary>
    public bool HasPlayer { get; init; }

    /// <summary>Whether a short break is shown in place of adverts.</summary>
    public bool Adverts { get; init; }

    /// <summary>For starts that open a level directly: the day, counted from 0. Null: the player's current day.</summary>
    public int? Day { get; init; }

    /// <summary>For starts that open a level directly: whether the day's lessons are given, even if the player has had them.</summary>
    public bool Lessons { get; init; }

    /// <summary>For developers: start with a lot of money and one of every item.</summary>
    public bool Rich { get; init; }
    public TimeProvider Clock { get; init; } = TimeProvider.System;
}

/// <summary>The whole game without a window. The desktop program, the picture command and the tests use it.</summary>
public sealed class GameSession : IDisposable
{
    const float FrameSeconds = 1 / 60f;
    const string CloudFolderKey = "cloud_folder", PlayerKey = "cloud_player";

    /// <summary>The longest time for loading a scene, in seconds of game time and of real time. When both are over, loading has failed.</summary>
    const float LongestWay = 60, LongestOnWall = 20;

    /// <summary>The scene that opens after the start.</summary>
    public const string FirstScene = SceneNames.Menu;

    static readonly TimeSpan s_patience = TimeSpan.FromSeconds(10);

    readonly GameSetup _setup;
    readonly Preferences _preferences;
    readonly ProtectedPreferences _account;
    readonly LocalAnalytics _notes;
    readonly BundleShelf _bundles;
    readonly ShippedPack _shipped;
    readonly LocalDownloads _downloads;

    public GameSession(GameSetup setup)
    {
        _setup = setup;
        var device = Path.Combine(setup.DataFolder, "device");
        Host = new AppHost(setup.Version, device) { HasPlayer = setup.HasPlayer };
        _preferences = new Preferences(Path.Combine(device, "preferences.json"));
        _account = new ProtectedPreferences(Path.Combine(device, "account.json"));
        var packs = Path.Combine(setup.ContentFolder, "packs");
        Cloud = new LocalCloud(
            setup.CloudFolder ?? RememberedCloud() ?? Path.Combine(setup.DataFolder, "cloud"),
            Path.Combine(setup.ContentFolder, "data"), packs, _account, new CloudConnection(() => World!.Tasks.NextFrame()));
        // Remember folder and name only once they work. A mistake in them must not lock the player out of later starts.
        if (setup.CloudFolder is { } folder) Cloud.Answered += () => _preferences.SetString(CloudFolderKey, folder);
        if (setup.Player is { } name) Cloud.PlayerWelcomed += () => _preferences.SetString(PlayerKey, name);
        Cloud.GamesPlatform.Player = setup.Player ?? (_preferences.Has(PlayerKey) ? _preferences.GetString(PlayerKey) : null);
        _notes = new LocalAnalytics(Path.Combine(setup.DataFolder, "events.jsonl"), _preferences, setup.Clock);
        _bundles = new BundleShelf([Sounds.Files.Files, .. setup.Art is { } pictures ? [pictures.Files] : Array.Empty<ContentFiles>()]);
        _shipped = new ShippedPack(packs, setup.Version);
        _downloads = new LocalDownloads(Path.Combine(device, "downloads.json"), Cloud.Connection, static path => ContentBundle.Open(path) is not null);
        new EnableStateController(_preferences).IsEnabled = setup.Adverts;
        var languages = new LocalizationSettings(Path.Combine(setup.ContentFolder, "texts"));
        World = new World(new WorldOptions
        {
            Language = languages.Find(_preferences.GetString(LocalizationSettings.DeviceKey, setup.Language ?? "")),
            Scenes = SceneList.All,
            Seed = setup.Seed,
            Clock = setup.Clock,
            Art = setup.Art,
            Install = bindings =>
            {
                bindings.Bind(setup);
                bindings.Bind(Host);
                bindings.Bind(languages);
                bindings.Bind(_preferences);
                bindings.Bind(_account);
                bindings.Bind(_bundles);
                bindings.Bind(_shipped);
                bindings.Bind<IBackgroundDownloads>(_downloads);
                bindings.Bind(new ContentCatalogue(Path.Combine(device, "Cache", "Content")));
                bindings.Bind(Cloud).As<ICloudPlatform>();
                bindings.Bind<IGamesPlatform>(Cloud.GamesPlatform);
                bindings.Bind<IWebClient>(new LocalWeb(Cloud.Connection, CountryHere(), Path.Combine(setup.DataFolder, "reports")));
                bindings.Bind(_notes).As<IAnalyticsService>().As<ISocialSdk>();
                bindings.Bind(new LocalNotifications(_preferences, setup.Clock)).As<INotificationPlatform>();
                bindings.Bind(new LocalAds(setup.Adverts)).As<IAdsPlatform>();
            },
        });
        CollisionLayers.Apply(World.Physics.Layers);
        SoundGroups.Nest(World.Audio);
        if (setup.Art is { } art) World.Drawing.Fonts.Pictures = name => art.Sprite(TextPictures.Find(name));
    }

    public World World { get; }
    public AppHost Host { get; }
    public LocalCloud Cloud { get; }

    /// <summary>Opens a scene. Scenes of the game start the program's services first, test pages do not need them.</summary>
    public void Open(string? scene)
    {
        scene ??= FirstScene;
        if (SceneNames.Catalog.getSceneMemoryPath(scene) is null)
        {
            _shipped.OpenAll(_bundles);
            World.Scenes.Load(scene);
        }
        else if (World.Container.TryResolve<SceneLoaderService>() is { } loader) loader.LoadScene(scene, withtransition: true, withDelay: false, seconds: 0);
        else Start(scene);
    }

    /// <summary>Opens a scene and runs the game until it is loaded.</summary>
    public void GoTo(string scene)
    {
        Open(scene);
        var wall = Stopwatch.StartNew();
        for (var frames = LongestWay / FrameSeconds; !IsAt(scene); frames--)
        {
            if (frames < 0 && wall.Elapsed.TotalSeconds > LongestOnWall) throw new InvalidOperationException($"The scene \"{scene}\" cannot be opened");
            StepPatiently();
        }
    }

    /// <summary>Runs one frame and waits for cloud and disk, because game time passes faster than real time here.</summary>
    public void StepPatiently(float seconds = FrameSeconds)
    {
        Step(seconds);
        Task.WaitAll([_shipped.Versions, _downloads.End], s_patience);
    }

    /// <summary>Runs the clock faster until that hour.</summary>
    public void GoToHour(float hour)
    {
        const float Haste = 120;
        const int LongestWait = 600;
        World.Step(FrameSeconds);
        if (World.Scenes.Find<DayNightCycle>() is not { } cycle) return;
        var tick = cycle.CurrentTick;
        for (var frame = 0; frame < LongestWait && cycle.dayTime.ToHours(ignoreDays: true) < hour; frame++)
        {
            // Set in every frame, because nightfall resets the speed.
            cycle.SetTick(Haste);
            World.Step(FrameSeconds);
        }
        cycle.SetTick(tick);
    }

    /// <summary>Moves the hero to another place.</summary>
    public void GoToPlace(float x)
    {
        if (World.Scenes.Find<Player>() is not { } hero) return;
        hero.movement.Position = hero.movement.Position with { X = x };
    }

    public void Run(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds / FrameSeconds); frames > 0; frames--) Step(FrameSeconds);
    }

    public void Dispose()
    {
        World.Dispose();
        _downloads.Dispose();
        _bundles.Dispose();
        Cloud.Dispose();
        _notes.Flush();
        _preferences.Dispose();
        _account.Dispose();
    }

    /// <returns>Null if the preferences contain no full path. A relative path would depend on where the program is started.</returns>
    string? RememberedCloud() => _preferences.GetString(CloudFolderKey) is var folder && Path.IsPathFullyQualified(folder) ? folder : null;

    /// <summary>The country code in the system's settings, as in "pl_PL.UTF-8".</summary>
    static string CountryHere()
    {
        string[] settings = ["FENHOLT_COUNTRY", "LC_ALL", "LANG"];
        var place = settings.Select(Environment.GetEnvironmentVariable).FirstOrDefault(static value => !string.IsNullOrEmpty(value)) ?? "";
        var code = place.Split('.')[0].Split('_', '-')[^1];
        return code is [>= 'A' and <= 'Z', >= 'A' and <= 'Z'] ? code : "";
    }

    /// <summary>Waits for scenes that load in the background and for the cloud, because game time passes faster than real time here.</summary>
    void Step(float seconds)
    {
        World.Step(seconds);
        while (World.Scenes.IsPreparing) Thread.Sleep(1);
        Cloud.Connection.WaitForAll(s_patience);
    }

    bool IsAt(string scene) => World.Scenes.Open is [var only] && only.Name == scene;

    void Start(string destination)
    {
        World.Scenes.Loaded += Aim;
        World.Scenes.Load(SceneNames.Boot);

        void Aim(Scene boot, SceneMode mode)
        {
            World.Scenes.Loaded -= Aim;
            boot.Find<FirstLoadingScreen>()!.sceneID = destination;
            if (_setup.Rich) World.Scenes.Find<DataInstrumentsController>()!._enabled = true;
            if (destination is SceneNames.Menu or SceneNames.OldMenu or SceneNames.Practice or SceneNames.Benchmark) return;
            var starter = boot.Container.Resolve<BootstrapServicesInitializer>();
            starter.onOperationFinished += ShowPurse;
            if (destination == SceneNames.Level) starter.onOperationFinished += PrepareDay;
        }
    }

    /// <summary>Shows the purse, which otherwise appears with the menu.</summary>
    void ShowPurse() => World.Container.Resolve<UserInterface>().Follow(World.Container.Resolve<SceneLoaderService>());

    /// <summary>Prepares a full day for a start that skips menu and map. Lessons are given only on request.</summary>
    void PrepareDay()
    {
        var data = World.Container.Resolve<UserDataAccessService>();
        var setTry = data.PrepareSetTry(data.progress.current_active_map, DataStrings.Levels.genSetIdByNum(1));
        setTry.BeginDay(_setup.Day ?? setTry.day_num);
        var lessons = new TutorialSaveManager(data.preferences);
        if (_setup.Lessons) lessons.ClearStateByDay(setTry.day_num);
        else lessons.SaveCompleteStateByDay(setTry.day_num);
    }
}
