using System.Diagnostics;
using System.Numerics;
using Fenholt.Developer;
using Fenholt.Engine;
using SDL;

namespace Fenholt.Desktop;

/// <summary>The game in its window, until the player has had enough.</summary>
static class PlayCommand
{
    /// <summary>Where the screen does not set the pace.</summary>
    const double ShortestFrame = 1 / 144.0;

    /// <returns>Whether the game wants to be started anew.</returns>
    public static bool Run(Options options, LogFile log)
    {
        using var window = new Window("Fenholt", options.Size.Width, options.Size.Height);
        var art = GameFiles.OpenArt(window.Size.Height);
        using var game = GameFiles.OpenGame(options, art, UserFolders.Data);
        var world = game.World;
        using var devices = new InputDevices(world.Input);
        using var sound = new SoundDevice(world.Audio);
        using var renderer = new FrameRenderer(window.Gl, art.Atlas, GameFiles.Shaders);

        using var signals = new EndSignals(game.Host);
        var display = game.Host.Display;
        display.Follow(window.Size.Width, window.Size.Height);
        display.DotsPerInch = window.DotsPerInch;
        world.Scenes.Loaded += (_, _) =>
        {
            if (world.Container.TryResolve<DebugLogger>() is not null) log.EndStart();
        };
        if (options.Hour is null && options.At is null)
        {
            game.Open(options.Scene);
        }
        else
        {
            game.GoTo(options.Scene ?? GameSession.FirstScene);
            if (options.Hour is { } hour) game.GoToHour(hour);
            if (options.At is { } place) game.GoToPlace(place);
        }
        var frame = new Frame();
        var clock = Stopwatch.StartNew();
        while (!game.Host.WantsToQuit)
        {
            while (Window.TryTakeEvent(out var happened)) Handle(happened, game, devices);
            var size = window.Size;
            world.Drawing.ScreenSize = new Vector2(size.Width, size.Height);
            display.Follow(size.Width, size.Height);

            var seconds = clock.Elapsed.TotalSeconds;
            clock.Restart();
            world.Step((float)seconds);
            devices.ShowPointer();
            world.Compose(frame);
            renderer.Sharpness = display.Sharpness;
            renderer.Draw(frame);
            if (game.Host.WantedPicture is { } picture) Capture(window, picture);
            window.Show();
            window.Fullscreen = display.Fullscreen;
            CarryOutWishes(game.Host);
            var rest = ShortestFrame - clock.Elapsed.TotalSeconds;
            if (rest > 0.001) Thread.Sleep(TimeSpan.FromSeconds(rest));
        }
        world.TellQuitting();
        return game.Host.WantsToRestart;
    }

    static void Capture(Window window, string file)
    {
        try { Screenshot.Save(window.Gl, window.Size.Width, window.Size.Height, file); }
        catch (StartFailure failure) { Log.Error(failure.Message); }
    }

    static void CarryOutWishes(AppHost host)
    {
        if (host.WantedPage is { } page && !SDL3.SDL_OpenURL(page)) Log.Warning($"No browser shows {page}");
        if (host.CopiedText is { } text) SDL3.SDL_SetClipboardText(text);
        host.ForgetWishes();
    }

    static void Handle(in SDL_Event happened, GameSession game, InputDevices devices)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT: game.Host.Quit(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED: game.World.TellFocus(true); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST: game.World.TellFocus(false); break;
        }
        devices.Handle(happened);
    }
}
