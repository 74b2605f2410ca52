/*
 * While enabled, compares the hour of the day cycle with `_timeToStop` and forbids the cycle to go
 * on once that hour is reached. When the tutorial is completed the component disables itself, and
 * OnDisabled releases the cycle. Without session info in the scenes it turns itself off at
 * creation.
 */
namespace Fenholt.Story;

/// <summary>Stops the clock at a given hour until the player has completed the tutorial.</summary>
public sealed class TutorialTimeStopper : Component
{
    public DayTime _timeToStop;

    SessionPersistantInfo? _persistantInfo;
    DayNightCycle _dayCycle = null!;
    bool _stands;

    [Inject]
    void Construct(DayNightCycle dayCycle) => _dayCycle = dayCycle;

    protected override void OnCreated()
    {
        _persistantInfo = World.Scenes.Find<SessionPersistantInfo>(includeInactive: true);
        if (_persistantInfo is not null) return;
        Enabled = false;
        Log.Info("Tutorial time stopper would not work");
    }

    protected override void OnFrame()
    {
        if (_persistantInfo!.TutorialCompleted) Enabled = false;
        else if (!_stands && _dayCycle.dayTime.ToSec(ignoreDays: true) >= _timeToStop.ToSec(ignoreDays: true)) StopDayTime();
    }

    protected override void OnDisabled() => ResumeDayTime();

    public void StopDayTime()
    {
        _stands = true;
        Log.Info("Stopped Day Time");
        _dayCycle.CanEvaluate(false);
    }

    public void ResumeDayTime()
    {
        // Undoes only a stop made here, so disabling before the hour leaves the cycle alone.
        if (!_stands) return;
        _stands = false;
        Log.Info("Resumed Day Time");
        _dayCycle.CanEvaluate(true);
    }
}
