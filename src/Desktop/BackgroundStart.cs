using System.Numerics;
using System.Runtime.ExceptionServices;
using Fenholt.Engine;

namespace Fenholt.Desktop;

/// <summary>Runs the game up to its first frame on a second thread, while the window and its driver start.</summary>
sealed class BackgroundStart
{
    readonly Options _options;
    readonly Thread _thread;
    readonly TaskCompletionSource<(int Width, int Height)> _size = new();
    GameSession? _game;
    ExceptionDispatchInfo? _failure;

    public BackgroundStart(Options options)
    {
        _options = options;
        Art = GameFiles.OpenArt(options.Size.Height);
        _thread = new Thread(Open, maxStackSize: 8 << 20) { Name = "Start", IsBackground = true };
        _thread.Start();
    }

    public ArtLibrary Art { get; }

    /// <summary>The first scene waits for this, because pictures are drawn for the size of the window.</summary>
    public void TellSize((int Width, int Height) size)
    {
        Art.Scale = ArtOptions.ScaleFor(size.Height);
        _size.SetResult(size);
    }

    /// <summary>Waits for the game. From now on it belongs to the calling thread.</summary>
    public GameSession End()
    {
        _thread.Join();
        _failure?.Throw();
        return _game!;
    }

    void Open()
    {
        try
        {
            _game = GameFiles.OpenGame(_options, Art, UserFolders.Data);
            var size = _size.Task.Result;
            _game.Host.Display.Follow(size.Width, size.Height);
            _game.World.Drawing.ScreenSize = new Vector2(size.Width, size.Height);
            if (_options.Hour is null && _options.At is null)
            {
                _game.Open(_options.Scene);
                _game.World.Step(0);
                // Puts the first pictures into the atlas while the driver still starts.
                _game.World.Compose(new Frame());
                return;
            }
            GoWhereWanted(_game, _options);
        }
        catch (Exception error) { _failure = ExceptionDispatchInfo.Capture(error); }
    }

    /// <summary>Returns when the scene is open, at the requested hour, with the hero at the requested place.</summary>
    public static void GoWhereWanted(GameSession game, Options options)
    {
        game.GoTo(options.Scene ?? GameSession.FirstScene);
        if (options.Hour is { } hour) game.GoToHour(hour);
        if (options.At is { } place) game.GoToPlace(place);
    }
}
