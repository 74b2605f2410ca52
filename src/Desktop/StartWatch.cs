using System.Diagnostics;
using System.Globalization;
using Fenholt.Engine;

namespace Fenholt.Desktop;

/// <summary>Tells how long a start took, as the player lived it; begins with the first picture.</summary>
sealed class StartWatch
{
    readonly string _scene;

    public StartWatch(string? scene)
    {
        _scene = scene ?? GameSession.FirstScene;
        Report("first-picture-ms", SinceStart());
    }

    /// <summary>Once the scene that was asked for stands and can be worked; what a new player is asked first is answered at once.</summary>
    public bool IsOver(World world)
    {
        if (world.Scenes.IsPreparing) return false;
        var button = world.Interface.Selection.Now;
        if (world.Scenes.Active.Name != _scene)
        {
            if (button is Button question) question.onClick.Invoke();
            return false;
        }
        if (_scene == GameSession.FirstScene && button is null) return false;
        Report("ready-ms", SinceStart());
        Report("memory-mb", System.Environment.WorkingSet / 1e6);
        return true;
    }

    static double SinceStart()
    {
        using var process = Process.GetCurrentProcess();
        return (DateTime.Now - process.StartTime).TotalMilliseconds;
    }

    static void Report(string name, double value) => Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}: {Math.Round(value)}"));
}
