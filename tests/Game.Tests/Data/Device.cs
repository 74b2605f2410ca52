namespace Fenholt.Tests;

/// <summary>
/// A computer with the game: its own files, the shipped data and a cloud folder that other devices
/// may share. The start-up services are the real ones. Time passes only while the game runs.
/// </summary>
sealed class Device : IDisposable
{
    const float FrameSeconds = 0.05f;

    readonly TempFolder _folder = new();
    string _cloudFolder;
    Preferences? _preferences;
    LocalCloud? _cloud;

    public Device(Device? sharingCloudWith = null)
    {
        _cloudFolder = sharingCloudWith?._cloudFolder ?? _folder["cloud"];
        Connection = new CloudConnection(() => World.Tasks.NextFrame());
    }

    /// <summary>The error of this computer's clock.</summary>
    public TimeSpan ClockError { get; set; }

    /// <summary>If not null, the clock stands still at this time.</summary>
    public DateTimeOffset? StoppedClock { get; set; }

    /// <summary>The player on the games platform. If null, none is signed in there.</summary>
    public string? Player { get; set; }

    public CloudConnection Connection { get; }
    public World World { get; private set; } = null!;
    public AppHost Host { get; private set; } = null!;
    public UserDataAccessService Service { get; private set; } = null!;
    public SyncChooseSaveWindow Window { get; private set; } = null!;
    public SimpleInfoWindow SaveTrouble { get; private set; } = null!;
    public FirebaseServiceModule Account { get; private set; } = null!;
    public FirebaseRemoteConfigProvider RemoteConfig { get; private set; } = null!;
    public ConfigsAndGameVersionsController Versions { get; private set; } = null!;
    public string RemoteConfigPath => Path.Combine(_cloudFolder, "test", "remote-config.json");
    public string SavePath => _folder["data/UserData.txt"];
    public string CloudDocument => Path.Combine(_cloudFolder, "test", "users", $"{Service.dataAccessor.uid}.json");

    public void ShareCloud(Device other) => _cloudFolder = other._cloudFolder;

    /// <summary>Starts the game until its user data is loaded. Can be called repeatedly.</summary>
    public Task<(UserDataAccessService Service, OperationEndStatus Status)> Start()
    {
        var status = BeginStart();
        RunUntil(() => status.IsCompleted);
        return Task.FromResult((Service, status.Result));
    }

    public Task<OperationEndStatus> BeginStart()
    {
        Close();
        Host = new AppHost("v.0.1.0", _folder["data"]);
        var account = new ProtectedPreferences(_folder["data/account"]);
        _preferences = new Preferences(_folder["data/preferences"]);
        _cloud = new LocalCloud(_cloudFolder, Path.Combine(GameSetup.ShippedContent, "data"), _folder["packs"], account, Connection);
        _cloud.GamesPlatform.Player = Player;

        var platform = new GooglePlayServiceModule();
        Account = new FirebaseServiceModule { firebaseEnvironments = [new(default, """{ "project_id": "test" }""")] };
        var signIn = new UserAuthorizationService();
        RemoteConfig = new FirebaseRemoteConfigProvider();
        var (oldSave, oldGame) = (InfoWindow(), InfoWindow());
        Versions = new ConfigsAndGameVersionsController { localConfigVersionIsNotActualModal = oldSave, gameVerIsNotActualModal = oldGame };
        Window = new SyncChooseSaveWindow { titleText = new(), localText = new(), remoteText = new(), chooseLocalBut = new(), chooseRemoteBut = new() };
        SaveTrouble = InfoWindow();
        Service = new UserDataAccessService
        {
            dataVerCheck = Versions,
            saveTroubleWindow = SaveTrouble,
            saving = { _databaseSyncModule = { syncChooseSaveWindow = Window } },
        };

        var boot = new SceneDefinition("Boot", scene =>
        {
            scene.Add(new SceneObject("services") { Components = { platform, Account, signIn, RemoteConfig, Versions, Service } });
            scene.Add(new SceneObject("choose save")
            {
                Active = false,
                Components = { Window },
                Children = { new SceneObject { Components = { Window.chooseLocalBut } }, new SceneObject { Components = { Window.chooseRemoteBut } } },
            });
            scene.Add(new SceneObject("save trouble") { Active = false, Components = { SaveTrouble } });
            scene.Add(new SceneObject("old save") { Active = false, Components = { oldSave } });
            scene.Add(new SceneObject("old game") { Active = false, Components = { oldGame } });
        });
        World = new World(new WorldOptions
        {
            Language = English.Language,
            Scenes = [boot],
            Clock = new WrongClock(ClockError, StoppedClock),
            Install = bindings =>
            {
                bindings.Bind(Host);
                bindings.Bind(account);
                bindings.Bind(_preferences);
                bindings.Bind<ICloudPlatform>(_cloud);
                bindings.Bind<IGamesPlatform>(_cloud.GamesPlatform);
                bindings.Bind(platform);
                bindings.Bind(Account);
                bindings.Bind(RemoteConfig);
                bindings.Bind(Service);
            },
        });
        World.Scenes.Load("Boot");
        World.Step(0);
        return Run([signIn, RemoteConfig, Versions, Service]);
    }

    /// <summary>Runs an action within a frame, like the click of a player.</summary>
    public void Do(Action action)
    {
        World.Tasks.Post(action);
        World.Step(0);
    }

    public void Run(float seconds)
    {
        for (var passed = 0f; passed < seconds; passed += FrameSeconds) World.Step(FrameSeconds);
    }

    public void RunUntil(Func<bool> isDone)
    {
        var limit = DateTime.UtcNow.AddSeconds(30);
        while (!isDone())
        {
            Assert.True(DateTime.UtcNow < limit, "The game does not continue.");
            World.Step(FrameSeconds);
            // Game time passes faster than real time here, so this waits for the cloud.
            Connection.WaitForAll(TimeSpan.FromSeconds(10));
        }
    }

    public void ForgetAccount() => File.Delete(_folder["data/account"]);

    public void Quit() => World.TellQuitting();

    public void Dispose()
    {
        Close();
        _folder.Dispose();
    }

    void Close()
    {
        World?.Dispose();
        _preferences?.Dispose();
        _cloud?.Dispose();
        Connection.WaitForAll(TimeSpan.FromSeconds(10));
    }

    Task<OperationEndStatus> Run(IInitializable[] services)
    {
        var end = new TaskCompletionSource<OperationEndStatus>();
        Do(async () =>
        {
            var status = OperationEndStatus.Success;
            foreach (var service in services) status = await Initialize(service);
            end.SetResult(status);
        });
        return end.Task;
    }

    static SimpleInfoWindow InfoWindow() => new() { infoText = new(), OKBut = new() };

    static async Task<OperationEndStatus> Initialize(IInitializable service)
    {
        try { return await service.Initialize(); }
        catch (Exception) { return OperationEndStatus.FailedWithException; }
    }

    sealed class WrongClock(TimeSpan error, DateTimeOffset? stopped) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => stopped ?? base.GetUtcNow() + error;
    }
}
