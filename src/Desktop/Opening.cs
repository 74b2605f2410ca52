using System.Numerics;
using System.Runtime.ExceptionServices;
using Fenholt.Engine;

namespace Fenholt.Desktop;

/// <summary>Brings the game to its first frame on a thread of its own, while the window and its driver come up.</summary>
sealed class Opening(Options options)
{
    Thread? _thread;
    GameSession? _game;
    ExceptionDispatchInfo? _failure;

    public ArtLibrary Art { get; private set; } = null!;

    /// <summary>As soon as the picture's size is known, on which the art depends.</summary>
    public void Begin((int Width, int Height) size)
    {
        Art = GameFiles.OpenArt(size.Height);
        _thread = new Thread(() => Open(size), maxStackSize: 8 << 20) { Name = "Opening", IsBackground = true };
        _thread.Start();
    }

    /// <summary>From now on the game belongs to the thread that asks.</summary>
    public GameSession End()
    {
        _thread!.Join();
        _failure?.Throw();
        return _game!;
    }

    void Open((int Width, int Height) size)
    {
        try
        {
            _game = GameFiles.OpenGame(options, Art, UserFolders.Data);
            _game.Host.Display.Follow(size.Width, size.Height);
            _game.World.Drawing.ScreenSize = new Vector2(size.Width, size.Height);
            if (options.Hour is null && options.At is null)
            {
                _game.Open(options.Scene);
                _game.World.Step(0);
                return;
            }
            GoWhereWanted(_game, options);
        }
        catch (Exception error) { _failure = ExceptionDispatchInfo.Capture(error); }
    }

    /// <summary>Ends when the scene is there, at its hour, with the hero in his place.</summary>
    public static void GoWhereWanted(GameSession game, Options options)
    {
        game.GoTo(options.Scene ?? GameSession.FirstScene);
        if (options.Hour is { } hour) game.GoToHour(hour);
        if (options.At is { } place) game.GoToPlace(place);
    }
}
