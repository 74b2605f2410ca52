namespace Fenholt.Players;

/// <summary>The whole game without a window, with a new save in a temporary folder.</summary>
public sealed class PlayedGame : IDisposable
{
    public const float Frame = 1 / 60f;

    readonly TempFolder _folder = new();

    /// <param name="day">The first day to play, counted from 0.</param>
    /// <param name="isSeen">Loads pictures, at a small size.</param>
    /// <param name="content">Null: the shipped content.</param>
    public PlayedGame(int day, bool isSeen = false, int seed = 1, TimeProvider? clock = null, string? content = null)
    {
        Seed = seed;
        content ??= GameSetup.ShippedContent;
        Session = new GameSession(new GameSetup
        {
            ContentFolder = content, DataFolder = _folder.Path, Seed = seed, Day = day, Clock = clock ?? TimeProvider.System,
            Art = isSeen ? new ArtLibrary(new ArtOptions { Folder = Path.Combine(content, "art"), Scale = 0.1f }, new Atlas()) : null,
        });
        Session.GoTo(SceneNames.Level);
    }

    public int Seed { get; }
    public GameSession Session { get; }

    /// <summary>Where the game keeps its save.</summary>
    public string Folder => _folder.Path;
    public World World => Session.World;
    public Scene Scene => World.Scenes.Active;
    public bool IsInLevel => IsIn(SceneNames.Level);
    public UserDataAccessService User => World.Container.Resolve<UserDataAccessService>();
    public SetTryProgressData Try => User.tryGetSetData("map-1", "set-1")!.progress.curren_set_try!;

    public bool IsIn(string scene) => World.Scenes.Open is [var only] && only.Name == scene;

    public void Hold(Key key, float seconds)
    {
        World.Input.Press(key);
        Run(seconds);
        World.Input.Release(key);
    }

    /// <summary>Runs the game without input.</summary>
    public void Run(float seconds) => Session.Run(seconds);

    public void Dispose()
    {
        Session.Dispose();
        _folder.Dispose();
    }
}
