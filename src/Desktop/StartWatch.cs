using System.Diagnostics;
using System.Globalization;
using Fenholt.Engine;
using Fenholt.Scenes;
using Fenholt.Startup;

namespace Fenholt.Desktop;

/// <summary>Measures how long a start takes for the player, and how smooth the first minute is. Created after the first picture.</summary>
sealed class StartWatch
{
    const double SlowFrame = 25;
    static readonly TimeSpan s_minute = TimeSpan.FromMinutes(1);

    readonly string _scene;
    readonly bool _goesOn;
    Stopwatch? _sincePlay, _inVillage;
    TimeSpan _lastFrame;
    double _longest;
    int _slow;

    /// <param name="goesOn">Whether to continue from the menu to the village and measure a minute there.</param>
    public StartWatch(string? scene, bool goesOn)
    {
        (_scene, _goesOn) = (scene ?? GameSession.FirstScene, goesOn);
        Report("first-picture-ms", SinceStart());
    }

    /// <summary>Called in each frame.</summary>
    public bool IsOver(World world)
    {
        if (_sincePlay is null)
        {
            if (!IsReady(world) || _goesOn && world.Container.Resolve<SceneLoaderService>().sceneIsLoading) return false;
            Report("ready-ms", SinceStart());
            Report("memory-mb", System.Environment.WorkingSet / 1e6);
            _sincePlay = Stopwatch.StartNew();
            if (_goesOn) ((Button)world.Interface.Selection.Now!).onClick.Invoke();
            return !_goesOn;
        }
        if (_inVillage is null)
        {
            if (world.Scenes.Active.Name == SceneNames.Meta) throw new StartFailure("The first minute can only be measured with a new save.");
            if (world.Scenes.IsPreparing || world.Scenes.Active.Name != SceneNames.Level) return false;
            Report("play-to-village-ms", _sincePlay.Elapsed.TotalMilliseconds);
            _inVillage = Stopwatch.StartNew();
            return false;
        }
        var now = _inVillage.Elapsed;
        var frame = (now - _lastFrame).TotalMilliseconds;
        (_lastFrame, _longest) = (now, Math.Max(_longest, frame));
        if (frame > SlowFrame) _slow++;
        if (now < s_minute) return false;
        Report("first-minute-longest-frame-ms", _longest);
        Report("first-minute-slow-frames", _slow);
        return true;
    }

    /// <summary>Whether the requested scene is open and usable. Answers the questions that a new player is asked before.</summary>
    bool IsReady(World world)
    {
        if (world.Scenes.IsPreparing) return false;
        var button = world.Interface.Selection.Now;
        if (world.Scenes.Active.Name == _scene) return _scene != GameSession.FirstScene || button is not null;
        if (button is Button question) question.onClick.Invoke();
        return false;
    }

    static double SinceStart()
    {
        using var process = Process.GetCurrentProcess();
        return (DateTime.Now - process.StartTime).TotalMilliseconds;
    }

    static void Report(string name, double value) => Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}: {Math.Round(value)}"));
}
