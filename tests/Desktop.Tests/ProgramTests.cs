/*
 * Starts the built program as a separate process and judges it by exit code, output and error
 * text. Run removes the display variables and points the home and data folders to a temporary
 * folder, so a run neither opens a window nor touches the player's own files. That folder is
 * shared by the runs within a test and deleted after it.
 */
using System.Diagnostics;
using System.Globalization;
using Fenholt.Startup;
using SkiaSharp;

namespace Fenholt.Desktop.Tests;

/// <summary>The program as a player starts it.</summary>
public sealed class ProgramTests : IDisposable
{
    readonly DirectoryInfo _home = Directory.CreateTempSubdirectory("fenholt-test-");

    public void Dispose() => _home.Delete(recursive: true);

    [Fact]
    public void A_picture_needs_no_display()
    {
        var file = Path.Combine(_home.FullName, "crowd.png");
        var (exitCode, _, errors) = Run("--picture", file, "--scene", "crowd", "--size", "320x180");
        Assert.Equal((0, ""), (exitCode, errors));

        using var picture = SKBitmap.Decode(file);
        Assert.Equal((320, 180), (picture.Width, picture.Height));
        // A plain background would have few colours, so more than 1000 different ones show that a
        // scene was really drawn.
        Assert.True(picture.Pixels.Distinct().Count() > 1000, "The picture is empty.");
    }

    [Theory]
    [InlineData("No display")]
    [InlineData("There is no scene", "--scene", "nowhere")]
    [InlineData("The picture cannot be written", "--scene", "crowd", "--picture", "no-such-folder/crowd.png")]
    [InlineData("usage:", "--what")]
    [InlineData("The game does not speak", "--language", "xx")]
    [InlineData("usage:", "--size", "12")]
    [InlineData("--first-minute starts at the menu", "--first-minute", "--scene", "crowd")]
    public void A_problem_at_the_start_is_reported_in_one_line(string beginning, params string[] arguments)
    {
        // Run trims the error text. A single message therefore has no line break left, and the
        // check for one line below fails if a stack trace follows.
        var (exitCode, _, errors) = Run(arguments);
        Assert.Equal(1, exitCode);
        Assert.StartsWith(beginning, errors);
        Assert.Single(errors.Split('\n'));
    }

    [Fact]
    public void Help_lists_the_options()
    {
        var (exitCode, output, errors) = Run("--help");
        Assert.Equal((0, ""), (exitCode, errors));
        Assert.Contains("--language CODE", output);
    }

    /// <summary>Without the bundles, a player would not get past the loading screen.</summary>
    [Fact]
    public async Task The_program_includes_the_bundles_of_its_own_version()
    {
        var versions = await new ShippedPack(Path.Combine(GameFiles.Content, "packs"), GameFiles.Version).Versions;
        // If no versions are found, the right side is just "v." and this comparison fails before
        // the next line uses the missing object.
        Assert.Equal(GameFiles.Version, $"v.{versions?.game_version}");
        Assert.NotEmpty(versions!.bundles_pack_required_versions);
    }

    [Fact]
    public void A_second_game_reports_the_running_one_and_leaves_its_log_alone()
    {
        var folder = Path.Combine(_home.FullName, "fenholt");
        // Plays the part of the first game by holding the save folder, which is "fenholt" below
        // the data folder that Run passes on. The guard has to come before the log is written, as
        // nothing else here creates the folder.
        using (new SaveGuard(folder))
        {
            File.WriteAllText(Path.Combine(folder, "log.txt"), "of the first game");
            Assert.Equal((1, "", "Fenholt is already running."), Run());
        }
        // Read before the next Run, which is no longer stopped by the guard. That run gets as far
        // as the missing display, which shows that the guard let go of the folder.
        Assert.Equal("of the first game", File.ReadAllText(Path.Combine(folder, "log.txt")));
        Assert.StartsWith("No display", Run().Errors);
    }

    /// <summary>The limits are for a machine without a graphics card.</summary>
    [Fact, Trait("Category", "Slow")]
    public void The_game_stays_within_its_limits_for_speed_and_memory()
    {
        // Each line of the output has the form "name: number", so "night-frame-ms: 7.5" becomes
        // the entry night-frame-ms with 7.5. The invariant culture keeps the decimal point
        // readable on a machine with another language. A line of another form or a repeated name
        // makes the test fail here.
        var figures = Run("--benchmark").Output.Split('\n', StringSplitOptions.RemoveEmptyEntries)
            .Select(static line => line.Split(": ")).ToDictionary(static line => line[0], static line => double.Parse(line[1], CultureInfo.InvariantCulture));
        // Multiple runs all the checks even if some fail, so one slow run reports each figure that
        // is out of bounds. The limits themselves are still allowed, and a limit of 0 bytes
        // demands frames without any allocation.
        Assert.Multiple(
            () => AtMost(2, "characters-frame-ms"), () => AtMost(0, "characters-frame-bytes"),
            () => AtMost(8, "night-frame-ms"), () => AtMost(0, "night-frame-bytes"),
            () => AtMost(1.6, "fight-of-150-frame-ms"), () => AtMost(10, "fight-of-500-frame-ms"), () => AtMost(20, "fight-of-1000-frame-ms"),
            // These bytes come from changes of state, and sometimes from a recording that is opened for the first time.
            () => AtMost(2000, "fight-of-150-frame-bytes"), () => AtMost(3000, "fight-of-1000-frame-bytes"),
            () => AtMost(30, "strip-draw-calls"), () => AtMost(30, "level-draw-calls"),
            () => AtLeast(100, "windowless-speed"), () => AtLeast(50, "last-day-speed"),
            // It takes one second if nothing else runs.
            () => AtMost(3000, "start-to-picture-ms"),
            // Twice the time that each takes if nothing else runs.
            () => AtMost(18, "level-suited-frame-ms"), () => AtMost(28, "full-night-suited-frame-ms"),
            () => AtMost(1100, "second-start-first-picture-ms"), () => AtMost(2400, "second-start-ready-ms"),
            () => AtMost(3400, "new-player-ready-ms"), () => AtMost(600, "level-start-memory-mb"));

        void AtMost(double limit, string name) => Assert.True(figures[name] <= limit, $"{name}: {figures[name]}");
        void AtLeast(double limit, string name) => Assert.True(figures[name] >= limit, $"{name}: {figures[name]}");
    }

    (int ExitCode, string Output, string Errors) Run(params string[] arguments)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(Program).Assembly.Location, .. arguments])
        {
            RedirectStandardOutput = true, RedirectStandardError = true,
        };
        foreach (var display in (string[])["DISPLAY", "WAYLAND_DISPLAY", "XDG_RUNTIME_DIR"]) start.Environment.Remove(display);
        foreach (var folder in (string[])["HOME", "XDG_DATA_HOME", "XDG_CACHE_HOME"]) start.Environment[folder] = _home.FullName;
        using var process = Process.Start(start)!;
        // Errors are read in the background while the output is read here. Reading one after the
        // other could block for good: the program would wait for room in the full pipe, and the
        // test for the end of the other one.
        var errors = process.StandardError.ReadToEndAsync();
        var output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return (process.ExitCode, output, errors.Result.Trim());
    }
}
