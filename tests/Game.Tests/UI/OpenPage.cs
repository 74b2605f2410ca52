/*
 * Runs a whole game on a single page for the other tests, with its own data folder and a fixed
 * seed. Time stands still between calls, so a test has to run the page to let anything happen.
 * Buttons are found by the text they show, and everything else by its type in the active scene.
 * The page must be disposed to end the game and give up the folder.
 */
namespace Fenholt.Tests;

/// <summary>Opens one of the pages that show windows, and plays it by keys and pointer.</summary>
sealed class OpenPage : IDisposable
{
    readonly TempFolder _folder = new();
    readonly GameSession _game;

    public OpenPage(string page, TimeProvider? clock = null)
    {
        _game = new GameSession(new GameSetup { DataFolder = _folder.Path, Seed = 1, Clock = clock ?? TimeProvider.System });
        _game.GoTo(page);
        // Lets the page build itself before the loader is looked up.
        Run(0.5f);
        Loader = Find<SceneLoaderService>();
    }

    public GameSession Game => _game;
    public World World => _game.World;
    public AppHost Host => _game.Host;
    public UserDataAccessService User => Find<UserDataAccessService>();
    public SetTryProgressData Try => User.tryGetSetData("map-1", "set-1")!.progress.curren_set_try!;

    /// <summary>Remembers the last requested scene.</summary>
    public SceneLoaderService Loader { get; }

    /// <summary>The text of the control that keys and gamepad have selected.</summary>
    public string? Selected => World.Interface.Selection.Now is { } now ? TextOf(now) : null;

    /// <summary>
    /// Finds inactive objects too, so a result does not prove that a window is open. Tests check
    /// Active for that.
    /// </summary>
    public T Find<T>() where T : class => World.Scenes.Active.Find<T>(includeInactive: true)!;

    public void Run(float seconds) => _game.Run(seconds);

    public void Tap(Key key) => _game.Tap(key);
    public void Click(string text) => Click(ButtonOf(text));
    public void Click(Component target) => _game.Click(target);
    public void Drag(Component from, Component to)
    {
        _game.Point(from);
        World.Input.Press(Key.MouseLeft);
        // A step with the button down at the first place lets the drag begin there before the
        // pointer moves on.
        Run(0.02f);
        _game.Point(to);
        World.Input.Release(Key.MouseLeft);
        Run(0.3f);
    }

    public void Point(string text) => _game.Point(ButtonOf(text));

    public void Dispose()
    {
        // The game goes first, since its data lie in the folder that is removed next.
        _game.Dispose();
        _folder.Dispose();
    }

    /// <summary>
    /// Single throws if no active button has this text or if several do, so a click cannot hit the
    /// wrong one unnoticed.
    /// </summary>
    Button ButtonOf(string text) => World.Scenes.Active.FindAll<Button>().Single(button => button.IsActiveAndEnabled && TextOf(button) == text);

    /// <summary>
    /// A control without a label is named by the picture of the last image below it.
    /// </summary>
    internal static string TextOf(Component control) => control.Object.GetBelow<Label>()?.Text ?? control.Object.GetAllBelow<Image>()[^1].Picture;
}
