using System.Diagnostics;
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
        var (exitCode, errors) = Run("--picture", file, "--scene", "crowd", "--size", "320x180");
        Assert.Equal((0, ""), (exitCode, errors));

        using var picture = SKBitmap.Decode(file);
        Assert.Equal((320, 180), (picture.Width, picture.Height));
        Assert.True(picture.Pixels.Distinct().Count() > 1000, "The picture is empty.");
    }

    [Theory]
    [InlineData("No display")]
    [InlineData("There is no scene", "--scene", "nowhere")]
    [InlineData("usage:", "--what")]
    [InlineData("usage:", "--size", "12")]
    public void What_stands_in_the_way_is_told_in_a_line(string beginning, params string[] arguments)
    {
        var (exitCode, errors) = Run(arguments);
        Assert.Equal(1, exitCode);
        Assert.StartsWith(beginning, errors);
        Assert.Single(errors.Split('\n'));
    }

    (int ExitCode, string Errors) Run(params string[] arguments)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(Program).Assembly.Location, .. arguments]) { RedirectStandardError = true };
        foreach (var display in (string[])["DISPLAY", "WAYLAND_DISPLAY", "XDG_RUNTIME_DIR"]) start.Environment.Remove(display);
        foreach (var folder in (string[])["HOME", "XDG_DATA_HOME", "XDG_CACHE_HOME"]) start.Environment[folder] = _home.FullName;
        using var process = Process.Start(start)!;
        var errors = process.StandardError.ReadToEnd().Trim();
        process.WaitForExit();
        return (process.ExitCode, errors);
    }
}
