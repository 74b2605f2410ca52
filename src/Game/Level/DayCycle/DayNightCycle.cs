using System.Globalization;

namespace Fenholt.Level;

/// <summary>
/// The level's clock. A level is one day. It starts at dawn, at the hour at which it was left, or just before nightfall,
/// and is won at midnight. Phase, speed, sky and light depend only on the current hour.
/// </summary>
public sealed partial class DayNightCycle : Component, IOrderedInitializable
{
    /// <summary>The lowest speed of the clock by day, relative to the normal one. In the hardest sets it would stop or run backwards.</summary>
    const float SlowestDay = 0.25f;

    public DayTime timeOfDawn = new(0, 5, 0, 0);
    public DayTime timeOfSunset = new(0, 17, 0, 0);

    /// <summary>The length of the evening and of the morning.</summary>
    public int tranzitionHours = 1;

    /// <summary>Speeds up the clock and all construction, but not the fights.</summary>
    public float CurrentTick { get; private set; } = 1;

    WinDueToNightEndedModule? _winDueToNightEnded;
    DayArgs _dayArgs = new(1, 0, 180, 180);
    float _dayDurationCoef;
    float _nightDurationCoef;
    float _playedBefore;
    float? _timeToSkip;
    bool _canEvaluate = true;
    bool _initialized;
    bool _stopped;

    public static event Action? onMorning;
    public static event Action? onDay;
    public static event Action? onSunset;
    public static event Action? onNight;

    /// <summary>Also raised in every frame of the hours before the evening and before the night.</summary>
    public static event Action? OnPhaseChanged;

    public DayPhase CurrentPhase { get; private set; }

    /// <summary>The days are counted from the start of the set.</summary>
    public DayTime dayTime { get; set; }

    /// <summary>Real time since the start of the phase.</summary>
    public DayTime dayTimePerPhase { get; set; }
    public TimeTickEventHolder timePassEvent { get; } = new();
    public float DefaultTick { get; private set; }
    public InitOrder initOrder => InitOrder.MainModules;

    /// <summary>False during the blood moon, when the clock stands still.</summary>
    public bool IsRunning => _canEvaluate && CurrentTick > 0 && !_stopped;

    public int DayHours => timeOfSunset.H - tranzitionHours;
    public float DayDuration => GetHourDuration(withoutTick: true) * DayHours;
    public float SunSetDuration => GetHourDuration(withoutTick: true) * tranzitionHours;

    /// <summary>True from five minutes before the night until midnight. A skipped day starts at this time.</summary>
    public bool IsNightfall => dayTime.ToSec(ignoreDays: true) >= Nightfall.ToSec(ignoreDays: true);

    DayTime Nightfall => new(0, timeOfSunset.H, 55, 0);
    float Dawn => timeOfDawn.ToHours(ignoreDays: true);
    float Sunset => timeOfSunset.ToHours(ignoreDays: true);
    float Hours => dayTime.ToHours(ignoreDays: true);

    [Inject]
    public void Construct(GlobalInitSystems globalInitializer, GameEventBus gameEventBus)
    {
        globalInitializer.order.AddToInitOrder(this);
        _winDueToNightEnded = new WinDueToNightEndedModule(this, gameEventBus);
    }

    protected override void OnCreated()
    {
        DefaultTick = CurrentTick;
        PrepareLight();
    }

    protected override void OnDestroyed()
    {
        if (_winDueToNightEnded is not null) onMorning -= _winDueToNightEnded.onMorning;
    }

    public void PerformInit(LevelStart start)
    {
        if (start.Day is { } day) _dayArgs = day;
        else Log.Error("Cannot configure DayNightCycle. No DayArgs passed by arguments. Passing default args");
        SetTime();
        SetSpeed(start.Set.progress.curren_set_try?.difficultyMultiplier ?? 0);
        onMorning += _winDueToNightEnded!.onMorning;
        _initialized = true;
    }

    protected override void OnFrame()
    {
        if (_stopped || !_initialized) return;
        SkipTime();
        var passed = World.Time.Delta * CurrentTick;
        timePassEvent.Tick(passed);
        if (_canEvaluate)
        {
            dayTime += (CurrentPhase == DayPhase.Night ? _nightDurationCoef : _dayDurationCoef) * passed;
            dayTimePerPhase += passed;
        }
        UpdatePhase();
        ShowTimeOfDay();
    }

    /// <summary>True when lamps are lit and it is dangerous outside the walls.</summary>
    public bool IsDark => CurrentPhase is DayPhase.Sunset or DayPhase.Night;

    /// <summary>True from the morning until the evening.</summary>
    public bool SunTime() => CurrentPhase is DayPhase.Morning or DayPhase.Day;

    /// <summary>Saves the hour and the time played. If the rest of the day is skipped, all construction gets the missing time.</summary>
    public void SaveState()
    {
        if (_dayArgs.setTry is not { } setTry) return;
        setTry.day_time = (int)(_playedBefore + timePassEvent.timePassFromLevelStart);
        setTry.day_clock = (int)dayTime.ToSec(ignoreDays: true);
    }

    public void ChangeTickRate(float tick) => CurrentTick = tick;
    public void SetTick(float value) => CurrentTick = value;
    public void SetTick(string value) => CurrentTick = float.Parse(value, CultureInfo.InvariantCulture);
    public float FromPlayToRealTime(float time) => time / CurrentTick;

    /// <summary>In real seconds.</summary>
    public float GetHourDuration(bool withoutTick) =>
        (CurrentPhase == DayPhase.Night ? _dayArgs.nightDurationSeconds / (24 - Sunset) : _dayArgs.dayDurationSeconds / Sunset)
        / (withoutTick ? 1 : CurrentTick);

    public void CanEvaluate(bool value) => _canEvaluate = value;
    public void SwitchCanEvaluate() => _canEvaluate = !_canEvaluate;
    public void StopCycle() => _stopped = true;
    public void ContinueCycle() => _stopped = false;

    /// <summary>Starts a phase and notifies all listeners.</summary>
    internal void Enter(DayPhase phase)
    {
        CurrentPhase = phase;
        try { Announce(phase); }
        catch (Exception error) { Log.Error($"Invocation of state change failed due to exception: {error.Message} \n{error.StackTrace}"); }
        ResetPhase();
    }

    void SetTime()
    {
        _playedBefore = _dayArgs.currentTime;
        dayTime = _dayArgs.setTry is { day_clock: > 0 and var clock } ? new DayTime(clock) : HourAfter(_playedBefore);
        var isSkipped = _dayArgs.setTry is { skip_day: true };
        if (isSkipped)
        {
            _timeToSkip = MathF.Max(_dayArgs.dayDurationSeconds - _playedBefore, 0);
            _playedBefore += _timeToSkip.Value;
        }
        // A night that was left is played again from its beginning.
        if (isSkipped || IsNightfall) dayTime = Nightfall;
        dayTime = dayTime with { D = _dayArgs.dayId };
    }

    /// <summary>For saves without an hour.</summary>
    DayTime HourAfter(float secondsPlayed)
    {
        var share = secondsPlayed / (_dayArgs.dayDurationSeconds + _dayArgs.nightDurationSeconds);
        return new DayTime((int)(share * DayTime.fullDaySecondsDuration)) + timeOfDawn;
    }

    void SetSpeed(float difficulty)
    {
        if (difficulty <= 0)
        {
            Log.Error("DayNightCycle SetTry difficulty coefficient is zero. Using one as dif coef");
            difficulty = 1;
        }
        const int FullDay = DayTime.fullDaySecondsDuration;
        var daylight = (timeOfSunset - timeOfDawn).ToSec(ignoreDays: true) / FullDay;
        _dayDurationCoef = MathF.Max((1 - difficulty) * 0.5f + 1, SlowestDay) * FullDay / _dayArgs.dayDurationSeconds * daylight;
        _nightDurationCoef = difficulty * (1 - daylight) * FullDay / _dayArgs.nightDurationSeconds;
    }

    void SkipTime()
    {
        if (_timeToSkip is not { } seconds) return;
        _timeToSkip = null;
        try { timePassEvent.ForceInvoke(seconds); }
        catch (Exception error) { Log.Error($"time skip event failed with exception:\n{error.Message}\n{error.StackTrace}\n"); }
    }

    void UpdatePhase()
    {
        var due = PhaseAt(dayTime.H);
        if (due == CurrentPhase)
        {
            if (IsRestless(dayTime.H)) ResetPhase();
            return;
        }
        Enter(due);
    }

    DayPhase PhaseAt(int hour) =>
        hour < timeOfDawn.H ? DayPhase.Morning
        : hour < timeOfSunset.H - tranzitionHours ? DayPhase.Day
        : hour <= timeOfSunset.H ? DayPhase.Sunset
        : DayPhase.Night;

    /// <summary>In the hours before the evening and before the night, the phase restarts in every frame.</summary>
    bool IsRestless(int hour) => hour == timeOfSunset.H || hour == timeOfSunset.H - tranzitionHours - 1;

    void Announce(DayPhase phase)
    {
        switch (phase)
        {
            case DayPhase.Morning:
                Tell(onMorning);
                break;
            case DayPhase.Day:
                Tell(onDay);
                AnalyticsEvents.DayStarted(dayTime.D);
                break;
            case DayPhase.Sunset:
                Tell(onSunset);
                break;
            case DayPhase.Night:
                Tell(onNight);
                AnalyticsEvents.NightStarted(dayTime.D);
                break;
        }
    }

    void ResetPhase()
    {
        dayTimePerPhase = default;
        OnPhaseChanged?.Invoke();
    }

    static void Tell(Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try { listener(); }
            catch (Exception error)
            {
                Log.Error("Exception in one of listeners while invoking phase change of DayNightCycle");
                Log.Exception(error, listener.Target);
            }
        }
    }

    /// <summary>Reports about once a second how much time has passed. Construction and repairs depend on it.</summary>
    public sealed class TimeTickEventHolder
    {
        const float invokeEverySec = 1;

        float _accumulated;

        public event Action<float>? onTimeTick;

        public float timePassFromLevelStart { get; private set; }

        public void Tick(float passedTime)
        {
            timePassFromLevelStart += passedTime;
            _accumulated += passedTime;
            if (_accumulated >= invokeEverySec) ForceInvoke(0);
        }

        public void ForceInvoke(float passedTime)
        {
            var passed = _accumulated + passedTime;
            _accumulated = 0;
            onTimeTick?.Invoke(passed);
        }
    }

    /// <summary>Wins the day when the next morning begins.</summary>
    sealed class WinDueToNightEndedModule(DayNightCycle cycle, GameEventBus gameEventBus)
    {
        public void onMorning()
        {
            Log.Info("DayNightCycle calling WinRulePassedEvent due to morning event callback");
            if (cycle.dayTime.D <= 0) return;
            try { gameEventBus.PostEvent(new WinRulePassedEvent(WinType.DayEnded, cycle.World.Clock.GetLocalNow().DateTime)); }
            catch (Exception error) { Log.Error($"Something bad happened during WinLevelEvent invoking\n{error}"); }
            cycle._stopped = true;
        }
    }
}
