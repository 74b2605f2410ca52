using System.Diagnostics;

namespace Fenholt.Tests;

/// <summary>Measures the time from the start of the process until the menu is open, without drawing.</summary>
static class StartingTime
{
    /// <returns>Milliseconds.</returns>
    public static long Measure(string folder)
    {
        using var process = Process.GetCurrentProcess();
        using var game = new GameSession(new GameSetup { DataFolder = folder });
        game.Open(GameSession.FirstScene);
        var clock = Stopwatch.StartNew();
        while (game.World.Scenes.Open is not [{ Name: SceneNames.Menu }])
        {
            var seconds = clock.Elapsed.TotalSeconds;
            clock.Restart();
            game.World.Step((float)seconds);
            Thread.Sleep(7);
        }
        return (long)(DateTime.Now - process.StartTime).TotalMilliseconds;
    }
}
