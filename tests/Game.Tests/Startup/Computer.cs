namespace Fenholt.Tests;

/// <summary>Somebody's computer with the whole game on it, which can be started again and again.</summary>
sealed class Computer : IDisposable
{
    static readonly string[] s_questions = ["IsPrivacyPolicyFormAlreadyShown", "IsAgeFormAlreadyShown", "IsGDPRFormAlreadyShown"];

    readonly TempFolder _folder = new();

    /// <summary>The cloud that several computers share; none: one of its own.</summary>
    public string? CloudFolder { get; set; }
    public string? Player { get; set; }

    /// <summary>Somebody who has answered all questions sits before the screen.</summary>
    public bool HasPlayer { get; init; }

    /// <summary>The seconds that this computer needs for a picture.</summary>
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

    /// <summary>What the tests do to its network before the game starts.</summary>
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
        // Files take their own time while the game's flies.
        var limit = DateTime.UtcNow.AddSeconds(30);
        for (var left = 120f; !isSo(); left -= Frame)
        {
            Assert.True(left > 0 || DateTime.UtcNow < limit, $"The game did not get there. It is at \"{string.Join(", ", World.Scenes.Open)}\".");
            Game.StepPatiently(Frame);
        }
    }

    /// <summary>The window, once the game shows it.</summary>
    public T WaitFor<T>() where T : Component
    {
        RunUntil(() => World.Scenes.Lasting.Find<T>() is not null);
        Game.Run(0.5f);
        return World.Scenes.Lasting.Find<T>()!;
    }

    /// <summary>As the main loop does it.</summary>
    public void Quit() => End(saves: true);

    /// <summary>Nobody is told, and nothing can be saved.</summary>
    public void Kill() => End(saves: false);

    void End(bool saves)
    {
        // The test runner's would wait for what the game leaves unfinished.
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
