namespace Fenholt.Tests;

/// <summary>The whole game on any day, for a player who has no progress yet.</summary>
sealed class NewcomersGame : IDisposable
{
    readonly TempFolder _folder = new();
    readonly GameSession _game;

    /// <param name="day">Counted from 0.</param>
    /// <param name="inEvening">Whether the day starts in the evening. Null: as the game offers it.</param>
    public NewcomersGame(int day, string scene = SceneNames.Level, bool? inEvening = null)
    {
        _game = new GameSession(new GameSetup { DataFolder = _folder.Path, Seed = 1 });
        _game.GoTo(SceneNames.Menu);
        var today = User.PrepareSetTry("map-1", "set-1");
        (today.day_num, today.skip_day) = (day, inEvening ?? day == 0);
        _game.GoTo(scene);
        Run(0.2f);
    }

    public World World => _game.World;
    public UserDataAccessService User => World.Container.Resolve<UserDataAccessService>();
    public TutorialSaveManager Lessons => new(User.preferences);
    public TutorialManager Manager => Find<TutorialManager>();

    /// <summary>The current text of the lessons, or an empty string.</summary>
    public string Told => Manager.UIElements is { mainFrame.Object.ActiveInHierarchy: true, mainText: var text } ? text.Require<Label>().Text : "";
    public IEnumerable<Enemy> Enemies => World.Scenes.Active.FindAll<Enemy>().Where(static enemy => enemy.Health > 0);

    public T Find<T>() where T : class => World.Scenes.Active.Find<T>(includeInactive: true)!;

    public void Run(float seconds) => _game.Run(seconds);
    public void Tap(Key key) => _game.Tap(key);
    public void Point(Component target) => _game.Point(target);

    /// <summary>Waits first, because presses just after a text has appeared or disappeared are ignored.</summary>
    public void ReadOn(Key key = Key.Enter)
    {
        Run((float)UseKey.Rest + 0.05f);
        Tap(key);
    }

    public void GoTo(float x) => _game.GoToPlace(x);
    public void GoTo(string scene) => _game.GoTo(scene);

    public void Hold(Key key, float seconds)
    {
        World.Input.Press(key);
        Run(seconds);
        World.Input.Release(key);
        Run(0.05f);
    }

    public bool RunUntil(Func<bool> isSo, float limit)
    {
        for (; limit > 0 && !isSo(); limit -= 0.1f) Run(0.1f);
        return isSo();
    }

    public void BeatAll()
    {
        foreach (var enemy in Enemies.ToArray()) enemy.ReceiveDamage(10000, DamageType.Natural);
    }

    public void Dispose()
    {
        _game.Dispose();
        _folder.Dispose();
    }
}
