namespace Fenholt.Tests;

/// <summary>A computer with the whole game, which can be started repeatedly.</summary>
sealed class Computer : IDisposable
{
    static readonly string[] s_questions = ["IsPrivacyPolicyFormAlreadyShown", "IsAgeFormAlreadyShown", "IsGDPRFormAlreadyShown"];

    readonly TempFolder _folder = new();

    /// <summary>The cloud that several computers share. If null, this one has its own.</summary>
    public string? CloudFolder { get; set; }
    public string? Player { get; set; }

    /// <summary>True if a player is present who has already answered the questions of the first start.</summary>
    public bool HasPlayer { get; init; }

    /// <summary>The seconds that this computer needs for a frame.</summary>
    public float Frame { get; init; } = 1 / 60f;

    GameSession? _game;

    public GameSession Game => _game ?? throw new InvalidOperationException("The game does not run");
    public World World => Game.World;
    public UserDataAccessService User => World.Container.Resolve<UserDataAccessService>();
    public SceneLoaderService Loader => World.Container.Resolve<SceneLoaderService>();
    public string Scene => World.Scenes.Open is [var only] ? only.Name : "";
    public int Coins => User.resources.tryGetResourceCount("coins");
    public string SavePath => _folder["device/UserData.txt"];
    public string CloudPath => Directory.GetFiles(_folder["cloud/fenholt/users"], "*.json").Single();

    /// <summary>Changes the network before the game starts.</summary>
    public Action<CloudConnection>? Network { get; set; }

    public void Start(bool online = true)
    {
        Quit();
        _game = new GameSession(new GameSetup
        {
            DataFolder = _folder.Path, CloudFolder = CloudFolder, Player = Player, Seed = 1, HasPlayer = HasPlayer,
        });
        Game.Cloud.Connection.IsOnline = online;
        Network?.Invoke(Game.Cloud.Connection);
        foreach (var question in HasPlayer ? s_questions : []) World.Container.Resolve<Preferences>().SetInt(question, 1);
        Game.Open(GameSession.FirstScene);
    }

    public void StartToMenu()
    {
        Start();
        RunUntil(() => Scene == SceneNames.Menu);
    }

    public void RunUntil(Func<bool> isSo)
    {
        // Files are loaded in real time, which passes more slowly than game time here.
        var limit = DateTime.UtcNow.AddSeconds(30);
        for (var left = 120f; !isSo(); left -= Frame)
        {
            Assert.True(left > 0 || DateTime.UtcNow < limit, $"The game does not continue. Open scenes: {string.Join(", ", World.Scenes.Open)}");
            Game.StepPatiently(Frame);
        }
    }

    /// <summary>Waits for a window and returns it.</summary>
    public T WaitFor<T>() where T : Component
    {
        RunUntil(() => World.Scenes.Lasting.Find<T>() is not null);
        Game.Run(0.5f);
        return World.Scenes.Lasting.Find<T>()!;
    }

    /// <summary>Ends the game like the main loop does.</summary>
    public void Quit() => End(saves: true);

    /// <summary>Ends the game without a chance to save.</summary>
    public void Kill() => End(saves: false);

    void End(bool saves)
    {
        // The context of the test runner would wait for tasks that the game leaves unfinished.
        SynchronizationContext.SetSynchronizationContext(null);
        if (saves) _game?.World.TellQuitting();
        _game?.Dispose();
        _game = null;
    }

    public void Dispose()
    {
        Quit();
        _folder.Dispose();
    }
}
