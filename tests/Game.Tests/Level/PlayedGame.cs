namespace Fenholt.Tests;

/// <summary>
/// The whole game, played by keys alone: the hero turns to whoever is nearest, and every window is answered
/// with what is selected in it, so that one day follows the other.
/// </summary>
sealed class PlayedGame : IDisposable
{
    const int FramesBetweenAnswers = 30;

    static readonly Key[] s_keys = [Key.A, Key.D, Key.Enter];

    readonly TempFolder _folder = new();
    readonly GameSession _session;
    int _frames;

    /// <param name="day">Counted from 0.</param>
    /// <param name="isSeen">With pictures, though small ones.</param>
    public PlayedGame(int day, bool isSeen = false)
    {
        var content = Path.Combine(AppContext.BaseDirectory, "content");
        _session = new GameSession(new GameSetup
        {
            ContentFolder = content, DataFolder = _folder.Path, Seed = 1, Day = day,
            Art = isSeen ? new ArtLibrary(new ArtOptions { Folder = Path.Combine(content, "art"), Scale = 0.1f }, new Atlas()) : null,
        });
        _session.GoTo(SceneNames.Level);
    }

    public World World => _session.World;
    public Scene Scene => World.Scenes.Active;
    public bool IsInLevel => IsIn(SceneNames.Level);
    public UserDataAccessService User => World.Container.Resolve<UserDataAccessService>();
    public SetTryProgressData Try => User.tryGetSetData("map-1", "set-1")!.progress.curren_set_try!;

    public bool IsIn(string scene) => World.Scenes.Open is [var only] && only.Name == scene;

    public void GoToHour(float hour) => _session.GoToHour(hour);

    /// <summary>The hero stands somewhere and uses what is there.</summary>
    public void UseAt(Component place, float seconds = 0.8f)
    {
        var hero = Scene.Find<Player>()!;
        hero.movement.Position = hero.Position with { X = place.Position.X };
        Run(0.1f);
        Hold(Key.F, 0.05f);
        Run(seconds);
    }

    public void Hold(Key key, float seconds)
    {
        World.Input.Press(key);
        Run(seconds);
        World.Input.Release(key);
    }

    /// <summary>Nobody touches a key.</summary>
    public void Run(float seconds) => _session.Run(seconds);

    public bool RunUntil(Func<bool> isSo, float limit)
    {
        for (var left = limit; left > 0 && !isSo(); left -= TestLevel.Frame) Run(TestLevel.Frame);
        return isSo();
    }

    public bool PlayUntil(Func<bool> isSo, float limit)
    {
        for (var left = limit; left > 0 && !isSo(); left -= TestLevel.Frame)
        {
            foreach (var key in s_keys) World.Input.Release(key);
            if (IsInLevel && !World.Time.IsPaused) Fight();
            else if (++_frames % FramesBetweenAnswers == 0) World.Input.Press(Key.Enter);
            _session.StepPatiently();
        }
        return isSo();
    }

    public void Dispose()
    {
        _session.Dispose();
        _folder.Dispose();
    }

    /// <summary>The blows come by themselves.</summary>
    void Fight()
    {
        var hero = Scene.Find<Player>()!;
        var x = hero.Position.X;
        var nearest = Scene.FindAll<Enemy>().Where(static enemy => enemy.health > 0).MinBy(enemy => MathF.Abs(enemy.Position.X - x));
        if (nearest is null) return;
        var way = nearest.Position.X - x;
        if (way * hero.Transform.LocalScale.X < 0) World.Input.Press(way < 0 ? Key.A : Key.D);
    }
}
