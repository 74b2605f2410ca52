using System.Diagnostics;
using System.Numerics;
using Fenholt.Developer;
using Fenholt.Engine;
using Fenholt.Scenes;
using SDL;

namespace Fenholt.Desktop;

/// <summary>Runs the game in a window until the player quits.</summary>
static class PlayCommand
{
    /// <summary>Limits the frame rate on screens without vertical synchronisation.</summary>
    const double ShortestFrame = 1 / 144.0;

    /// <summary>Seconds between pictures during the start. Starting the services matters more than a smooth loading bar.</summary>
    const double PauseWhileStarting = 0.06;

    /// <returns>Whether the game has asked for a restart.</returns>
    public static bool Run(Options options, LogFile log)
    {
        var start = new BackgroundStart(options);
        using var window = new Window("Fenholt", options.Size.Width, options.Size.Height, visible: !options.Stopwatch, options.FitsScreen, start.TellSize);
        var art = start.Art;
        using var renderer = new FrameRenderer(window.Gl, art.Atlas, GameFiles.Shaders);
        var frame = new Frame();
        // The driver prepares its first picture while the game is still starting.
        renderer.Draw(frame);
        using var game = start.End();
        var (world, display) = (game.World, game.Host.Display);
        using var signals = new EndSignals(game.Host);
        world.Compose(frame);
        renderer.Draw(frame);
        window.Show();
        var stopwatch = options.Stopwatch ? new StartWatch(options.Scene, options.FirstMinute) : null;

        using var devices = new InputDevices(world.Input);
        using var sound = new SoundDevice(world.Audio);
        (display.DotsPerInch, display.DrawsInSoftware) = (window.DotsPerInch, window.DrawsInSoftware);
        var (clock, shown) = (Stopwatch.StartNew(), Stopwatch.StartNew());
        var isUntidy = false;
        world.Scenes.Loaded += (_, _) =>
        {
            isUntidy = true;
            HandLogOver(world, log);
        };
        HandLogOver(world, log);
        while (!game.Host.WantsToQuit)
        {
            while (Window.TryTakeEvent(out var happened)) Handle(happened, game, devices);
            var size = window.Size;
            world.Drawing.ScreenSize = new Vector2(size.Width, size.Height);
            display.Follow(size.Width, size.Height);

            var seconds = clock.Elapsed.TotalSeconds;
            clock.Restart();
            world.Step((float)seconds);
            if (JustLoads(world) && shown.Elapsed.TotalSeconds < PauseWhileStarting) continue;
            shown.Restart();
            devices.ShowPointer();
            world.Compose(frame);
            renderer.Sharpness = display.Sharpness;
            renderer.Draw(frame);
            if (game.Host.WantedPicture is { } picture) Capture(window, picture);
            window.Show();
            window.Fullscreen = display.Fullscreen;
            CarryOutWishes(game.Host);
            if (isUntidy && !world.Scenes.IsPreparing && art.Atlas.UploadCount == 0)
            {
                // After loading, a quarter of the memory is unused. Return it now, while a short pause is not noticed.
                isUntidy = false;
                Memory.Tidy();
            }
            if (stopwatch?.IsOver(world) is true) break;
            var rest = ShortestFrame - clock.Elapsed.TotalSeconds;
            if (rest > 0.001) Thread.Sleep(TimeSpan.FromSeconds(rest));
        }
        world.TellQuitting();
        return game.Host.WantsToRestart;
    }

    /// <summary>False while the player is asked a question, because that window has to be as smooth as any other.</summary>
    static bool JustLoads(World world) =>
        world.Scenes.Active.Name == SceneNames.Boot && world.Interface.Selection.Now is null;

    static void HandLogOver(World world, LogFile log)
    {
        if (world.Container.TryResolve<DebugLogger>() is not null) log.EndStart();
    }

    static void Capture(Window window, string file)
    {
        try { Screenshot.Save(window.Gl, window.Size.Width, window.Size.Height, file); }
        catch (StartFailure failure) { Log.Error(failure.Message); }
    }

    static void CarryOutWishes(AppHost host)
    {
        if (host.WantedPage is { } page && !SDL3.SDL_OpenURL(page)) Log.Warning($"The browser cannot open {page}");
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
