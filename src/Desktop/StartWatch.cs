using System.Diagnostics;
using System.Globalization;
using Fenholt.Engine;

namespace Fenholt.Desktop;

/// <summary>Tells how long a start took, as the player lived it; begins with the first picture.</summary>
sealed class StartWatch
{
    readonly string? _scene;

    public StartWatch(string? scene)
    {
        _scene = scene;
        Report("first-picture-ms", SinceStart());
    }

    /// <summary>Once the scene that was asked for stands, or a button waits for the player.</summary>
    public bool IsOver(World world)
    {
        if (world.Scenes.IsPreparing || (_scene is null ? world.Interface.Selection.Now is null : world.Scenes.Active.Name != _scene)) return false;
        Report("ready-ms", SinceStart());
        GC.Collect();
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
