using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using Fenholt.Engine;
using Fenholt.Scenes;

namespace Fenholt.Desktop;

/// <summary>What the game costs on this machine, a line a figure.</summary>
static class Benchmark
{
    const string Strip = "strip";
    const float FrameSeconds = 1 / 60f;

    public static void Run(Options options)
    {
        MeasureCharacters();
        MeasureStrip(options);
        Report("start-to-picture-ms", MeasureStart(options));
    }

    /// <summary>The processor's share of a frame: all of it but the graphics driver.</summary>
    static void MeasureCharacters() => WithGame("crowd", GameFiles.OpenArt(1080), game =>
    {
        var (frame, times) = (new Frame(), new double[1000]);
        for (var i = 0; i < 6000; i++) RunFrame();
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        var time = Median(times, RunFrame);
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        Report("characters-frame-ms", time);
        Report("characters-frame-bytes", allocated / (double)times.Length);

        void RunFrame()
        {
            game.World.Step(FrameSeconds);
            game.World.Compose(frame);
        }
    });

    static void MeasureStrip(Options options)
    {
        using var window = new Window("Fenholt", options.Size.Width, options.Size.Height, visible: false);
        var art = GameFiles.OpenArt(options.Size.Height);
        WithGame(Strip, art, game =>
        {
            game.World.Drawing.ScreenSize = new Vector2(options.Size.Width, options.Size.Height);
            if (options.Hour is { } hour) game.GoToHour(hour);
            game.Run(1);
            using var renderer = new FrameRenderer(window.Gl, art.Atlas, GameFiles.Shaders);
            var frame = new Frame();
            Report("strip-frame-ms", Median(new double[200], () =>
            {
                game.World.Step(FrameSeconds);
                game.World.Compose(frame);
                renderer.Draw(frame);
                window.Gl.Finish();
            }));
            Report("strip-draw-calls", renderer.DrawCalls);
        });
        WithGame(Strip, null, game =>
        {
            game.Run(10);
            const float Seconds = 120;
            var clock = Stopwatch.StartNew();
            game.Run(Seconds);
            Report("windowless-speed", Seconds / clock.Elapsed.TotalSeconds);
        });
    }

    /// <summary>From the start of a process of its own to a picture in a file.</summary>
    static double MeasureStart(Options options)
    {
        var file = Path.GetTempFileName();
        try
        {
            var clock = Stopwatch.StartNew();
            using var process = OwnProcess.Start(
                ["--picture", file, "--scene", Strip, "--seconds", "0", "--size", $"{options.Size.Width}x{options.Size.Height}"]);
            process.WaitForExit();
            if (process.ExitCode != 0) throw new StartFailure("The game made no picture.");
            return clock.Elapsed.TotalMilliseconds;
        }
        finally { File.Delete(file); }
    }

    /// <summary>In milliseconds.</summary>
    static double Median(double[] times, Action run)
    {
        for (var i = 0; i < times.Length; i++)
        {
            var start = Stopwatch.GetTimestamp();
            run();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        return times[times.Length / 2];
    }

    static void WithGame(string scene, ArtLibrary? art, Action<GameSession> measure)
    {
        var data = Directory.CreateTempSubdirectory("fenholt-").FullName;
        try
        {
            using var game = GameFiles.OpenGame(new Options { Seed = 1 }, art, data);
            game.GoTo(scene);
            measure(game);
        }
        finally { Directory.Delete(data, recursive: true); }
    }

    static void Report(string name, double value) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}: {Math.Round(value, 2)}"));
}
