using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using System.Runtime;
using Fenholt.Data;
using Fenholt.Developer;
using Fenholt.Engine;
using Fenholt.Scenes;

namespace Fenholt.Desktop;

/// <summary>Measures the performance of the game on this machine and prints one result per line.</summary>
static class Benchmark
{
    const string Strip = "strip";
    const float FrameSeconds = 1 / 60f;

    /// <summary>By then all lists have grown and every sound has been decoded.</summary>
    const int RoundsToWarmUp = 3;

    /// <summary>
    /// A round in which the runtime compiles fewer methods than this counts as warmed up. Compilation runs beside the game and
    /// would be part of its processor time.
    /// </summary>
    const int LateMethods = 50;

    static readonly Func<TimeSpan> s_wall = static () => Stopwatch.GetElapsedTime(0);

    /// <summary>Does not count time that other programs use. On Windows this clock is too coarse for a frame.</summary>
    static readonly Func<TimeSpan> s_processor = OperatingSystem.IsWindows() ? s_wall : static () => System.Environment.CpuUsage.TotalTime;

    public static void Run(Options options)
    {
        MeasureCharacters();
        MeasureNight();
        foreach (var characters in (int[])[FullNight.Characters, 500, 1000]) MeasureCrowd(characters);
        MeasurePicture("strip", Strip, options);
        MeasurePicture("level", SceneNames.Level, options);
        MeasurePicture("full-night", SceneNames.Level, options, FullNight.Characters);
        MeasureSpeed("windowless-speed", Strip, seconds: 120);
        MeasureSpeed("last-day-speed", SceneNames.Level, seconds: 520);
        Report("start-to-picture-ms", MeasureStart(options));
        MeasureStarts();
    }

    static void MeasureCharacters() => WithGame("crowd", GameFiles.OpenArt(1080), game =>
    {
        var (times, bytes) = MeasureFrames(game);
        Report("characters-frame-ms", Quantile(times, 0.5));
        Report("characters-frame-bytes", bytes);
    });

    /// <summary>Measures a level with as many fighters as it can have, first in a fight and then without one.</summary>
    static void MeasureNight()
    {
        WithNight(FullNight.Near, game =>
        {
            var (times, _) = MeasureFrames(game);
            Report("night-frame-ms", Quantile(times, 0.99));
        });
        WithNight(FullNight.Far, game => Report("night-frame-bytes", MeasureFrames(game).Bytes));

        static void WithNight(float enemiesFrom, Action<GameSession> measure) => WithGame(SceneNames.Level, GameFiles.OpenArt(1080), game =>
        {
            FullNight.Gather(game.World.Scenes.Active, enemiesFrom);
            game.GoToHour(18);
            measure(game);
        });
    }

    /// <summary>Measures a fight with this many characters in one street, without drawing.</summary>
    static void MeasureCrowd(int characters) => WithGame(SceneNames.Level, null, game =>
    {
        FullNight.Gather(game.World.Scenes.Active, FullNight.Near, characters);
        game.GoToHour(18);
        // With a thousand characters, the last ones have a long way to the walls.
        game.Run(40);
        var (times, bytes) = MeasureFrames(game, draws: false);
        Report($"fight-of-{characters}-frame-ms", Quantile(times, 0.5));
        Report($"fight-of-{characters}-frame-bytes", bytes);
    });

    /// <summary>Measures full quality and the quality that the game chooses for this computer.</summary>
    static void MeasurePicture(string name, string scene, Options options, int characters = 0)
    {
        using var window = new Window("Fenholt", options.Size.Width, options.Size.Height, visible: false);
        var art = GameFiles.OpenArt(options.Size.Height);
        WithGame(scene, art, game =>
        {
            game.World.Drawing.ScreenSize = new Vector2(options.Size.Width, options.Size.Height);
            if (characters > 0)
            {
                FullNight.Gather(game.World.Scenes.Active, FullNight.Near, characters);
                game.GoToHour(18);
            }
            else if (options.Hour is { } hour) game.GoToHour(hour);
            game.Run(1);
            using var renderer = new FrameRenderer(window.Gl, art.Atlas, GameFiles.Shaders);
            var frame = new Frame();
            var times = new double[200];
            Action draw = () =>
            {
                game.World.Step(FrameSeconds);
                game.World.Compose(frame);
                renderer.Draw(frame);
                window.Gl.Finish();
            };
            Measure(times, s_wall, draw);
            Report($"{name}-frame-ms", Quantile(times, 0.5));
            Report($"{name}-draw-calls", renderer.DrawCalls);
            if (window.DrawsInSoftware) game.World.Drawing.Quality = FPSTester.HighestInSoftware;
            Measure(times, s_wall, draw);
            Report($"{name}-suited-frame-ms", Quantile(times, 0.5));
        });
    }

    /// <summary>How many times faster than real time the game runs without a picture.</summary>
    static void MeasureSpeed(string name, string scene, float seconds) => WithGame(scene, null, game =>
    {
        game.Run(1);
        FullNight.Protect(game.World.Scenes.Active);
        var (time, clock) = (game.World.Time, Stopwatch.StartNew());
        var start = time.Now;
        game.Run(seconds);
        Report(name, (time.Now - start) / clock.Elapsed.TotalSeconds);
    });

    /// <summary>The time from starting a new process until it has written a picture.</summary>
    static double MeasureStart(Options options)
    {
        var file = Path.GetTempFileName();
        try
        {
            var clock = Stopwatch.StartNew();
            using var process = OwnProcess.Start(
                ["--picture", file, "--scene", Strip, "--seconds", "0", "--size", $"{options.Size.Width}x{options.Size.Height}"]);
            process.WaitForExit();
            if (process.ExitCode != 0) throw new StartFailure("The game did not write a picture.");
            return clock.Elapsed.TotalMilliseconds;
        }
        finally { File.Delete(file); }
    }

    /// <summary>Measures the start for a new player, for one who returns to the first evening, and for one in the village.</summary>
    static void MeasureStarts()
    {
        var home = Directory.CreateTempSubdirectory("fenholt-").FullName;
        (string, string[])[] starts =
        [
            ("new-player", ["--stopwatch"]), ("second-start", ["--first-minute"]), ("level-start", ["--stopwatch", "--scene", SceneNames.Level]),
        ];
        try
        {
            foreach (var (name, arguments) in starts)
                foreach (var line in OwnProcess.Run(home, arguments).Split('\n', StringSplitOptions.RemoveEmptyEntries))
                    Console.WriteLine($"{name}-{line}");
        }
        finally { Directory.Delete(home, recursive: true); }
    }

    /// <summary>The processor time of each frame without the graphics driver, and the bytes that an average frame allocates.</summary>
    static (double[] Times, double Bytes) MeasureFrames(GameSession game, bool draws = true)
    {
        var (frame, times) = (new Frame(), new double[1000]);
        Action run = RunFrame;
        var compiled = 0L;
        for (var round = 0; round < RoundsToWarmUp || JitInfo.GetCompiledMethodCount() - compiled > LateMethods; round++)
        {
            compiled = JitInfo.GetCompiledMethodCount();
            Measure(times, s_processor, run);
        }
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        Measure(times, s_processor, run);
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        return (times, allocated / (double)times.Length);

        void RunFrame()
        {
            game.World.Step(FrameSeconds);
            if (draws) game.World.Compose(frame);
        }
    }

    /// <summary>Fills the array with times in milliseconds.</summary>
    static void Measure(double[] times, Func<TimeSpan> clock, Action run)
    {
        for (var i = 0; i < times.Length; i++)
        {
            var start = clock();
            run();
            times[i] = (clock() - start).TotalMilliseconds;
        }
    }

    static double Quantile(double[] times, double share)
    {
        Array.Sort(times);
        return times[(int)(times.Length * share)];
    }

    static void WithGame(string scene, ArtLibrary? art, Action<GameSession> measure)
    {
        var data = Directory.CreateTempSubdirectory("fenholt-").FullName;
        try
        {
            using var game = GameFiles.OpenGame(new Options { Benchmark = true, Seed = 1, Day = SetData.DayCount }, art, data);
            game.GoTo(scene);
            measure(game);
        }
        finally { Directory.Delete(data, recursive: true); }
    }

    static void Report(string name, double value) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}: {Math.Round(value, 2)}"));
}
