using System.Globalization;

namespace Fenholt.Level;

/// <summary>
/// The level's clock. A level is one day: it begins at dawn, or just before nightfall when the day is
/// resumed, and is won when the clock reaches midnight.
/// </summary>
public sealed partial class DayNightCycle : Component, IOrderedInitializable
{
    public DayTime timeOfDawn = new(0, 5, 0, 0);
    public DayTime timeOfSunset = new(0, 17, 0, 0);

    /// <summary>How long the evening and the morning take.</summary>
    public int tranzitionHours = 1;

    /// <summary>Speeds up the clock and whatever is built, but not the fight.</summary>
    public float tick = 1;

    readonly InitOrderByType _initOrderByType = new(InitOrder.MainModules);
    WinDueToNightEndedModule? _winDueToNightEnded;
    DayArgs _dayArgs = new(1, 0, 180, 180);
    float _dayDurationCoef;
    float _nightDurationCoef;
    bool _isDay;
    bool _skipMorningTransition;
    bool _transitToEvening;
    float? _timeToSkip;
    bool _canEvaluate = true;
    bool _initialized;
    bool _stopped;

    public static event Action? onMorning;
    public static event Action? onDay;
    public static event Action? onSunset;
    public static event Action? onNight;

    /// <summary>Also raised in every frame of the hour before nightfall.</summary>
    public static event Action? OnPhaseChanged;

    public DayPhase CurrentPhase { get; private set; }

    /// <summary>Its days count from the start of the set.</summary>
    public DayTime dayTime { get; set; }

    /// <summary>In real time: how long the phase has lasted.</summary>
    public DayTime dayTimePerPhase { get; set; }
    public TimeTickEventHolder timePassEvent { get; } = new();
    public float DefaultTick { get; private set; }
    public float CurrentTick => tick;
    public int initOrder => _initOrderByType.order;

    /// <summary>Under the red moon its hands stand still.</summary>
    public bool IsRunning => _canEvaluate && tick > 0 && !_stopped;

    public int DayHours => timeOfSunset.H - tranzitionHours;
    public int SunsetHours => tranzitionHours;
    public float DayDuration => GetHourDuration(withoutTick: true) * DayHours;
    public float SunSetDuration => GetHourDuration(withoutTick: true) * SunsetHours;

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
        DefaultTick = tick;
        PrepareLight();
        Object.Scene!.Ended += ForgetListeners;
    }

    public void PerformInit(IReadOnlyDictionary<string, object?> initializeArgs)
    {
        if (initializeArgs.GetValueOrDefault(nameof(LevelConfigArgs.Day)) is DayArgs day) _dayArgs = day;
        else Log.Error("Cannot configure DayNightCycle. No DayArgs passed by arguments. Passing default args");
        if (_dayArgs.setTry is { skip_day: true }) ResumeBeforeNightfall();
        else StartAtDawn();

        if (initializeArgs.GetValueOrDefault(nameof(LevelConfigArgs.Set)) is not SetDataAccessor set)
        {
            Log.Error("SetDataAccessor is null DayNightCycle init failed");
            return;
        }
        SetSpeed(set.progress.curren_set_try?.difficultyMultiplier ?? 0);
        if (!_skipMorningTransition) UpdatePhase();
        onMorning += _winDueToNightEnded!.onMorning;
        _initialized = true;
    }

    protected override void OnFrame()
    {
        if (_stopped || !_initialized) return;
        SkipTime();
        var passed = World.Time.Delta * tick;
        timePassEvent.Tick(passed);
        if (_canEvaluate)
        {
            dayTime += (_isDay ? _dayDurationCoef : _nightDurationCoef) * passed;
            dayTimePerPhase += passed;
        }
        ShowTimeOfDay();
        UpdatePhase();
    }

    /// <summary>The sun shines.</summary>
    public bool SunTime() => CurrentPhase is DayPhase.Morning or DayPhase.Day;

    /// <summary>Remembers how much of the day has been played: its rest passes at once when the player comes back.</summary>
    public void SaveState()
    {
        if (_dayArgs.setTry is { } setTry) setTry.day_time = (int)timePassEvent.timePassFromLevelStart;
    }

    public void ChangeTickRate(float tick) => this.tick = tick;
    public void SetTick(float value) => tick = value;
    public void SetTick(string value) => tick = float.Parse(value, CultureInfo.InvariantCulture);
    public float FromPlayToRealTime(float time) => time / tick;

    /// <summary>In real seconds.</summary>
    public float GetHourDuration(bool withoutTick) =>
        (CurrentPhase == DayPhase.Night ? _dayArgs.nightDurationSeconds / (24 - Sunset) : _dayArgs.dayDurationSeconds / Sunset)
        / (withoutTick ? 1 : tick);

    public void CanEvaluate(bool value) => _canEvaluate = value;
    public void SwitchCanEvaluate() => _canEvaluate = !_canEvaluate;
    public void StopCycle() => _stopped = true;

    /// <summary>Makes it this time of day for everybody.</summary>
    internal void Enter(DayPhase phase)
    {
        CurrentPhase = phase;
        try { Announce(phase); }
        catch (Exception error) { Log.Error($"Invokation of state change failed due to exception: {error.Message} \n{error.StackTrace}"); }
        ResetPhase();
    }

    void StartAtDawn()
    {
        var share = _dayArgs.currentTime / (_dayArgs.dayDurationSeconds + _dayArgs.nightDurationSeconds);
        dayTime = new DayTime((int)(share * DayTime.fullDaySecondsDuration)) + timeOfDawn with { D = _dayArgs.dayId };
        ShowDay();
        OnPhaseChanged?.Invoke();
        _skipMorningTransition = true;
    }

    void ResumeBeforeNightfall()
    {
        _timeToSkip = MathF.Max(_dayArgs.dayDurationSeconds - _dayArgs.currentTime, 0);
        dayTime = new DayTime(_dayArgs.dayId, timeOfSunset.H, 55, 0);
        CurrentPhase = DayPhase.Sunset;
        ShowNightAtOnce();
        Tell(onSunset);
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
        _dayDurationCoef = ((1 - difficulty) * 0.5f + 1) * FullDay / _dayArgs.dayDurationSeconds * daylight;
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
        var due = PhaseOfHour();
        if (due == CurrentPhase) return;
        if (due is { } phase)
        {
            Enter(phase);
            return;
        }
        if (!_transitToEvening && dayTime.H < timeOfSunset.H)
        {
            _transitToEvening = true;
            ShowEvening();
        }
        ResetPhase();
    }

    /// <summary>None in the hours before the evening and before the night: the phase goes on, but begins anew in every frame.</summary>
    DayPhase? PhaseOfHour()
    {
        var (hour, dawn, sunset) = (dayTime.H, timeOfDawn.H, timeOfSunset.H);
        if (hour <= dawn && !_skipMorningTransition) return DayPhase.Morning;
        if (hour < sunset - tranzitionHours - 1 && (hour >= dawn + tranzitionHours || _skipMorningTransition)) return DayPhase.Day;
        if (hour >= sunset - tranzitionHours && hour < sunset) return DayPhase.Sunset;
        return hour > sunset ? DayPhase.Night : null;
    }

    void Announce(DayPhase phase)
    {
        switch (phase)
        {
            case DayPhase.Morning:
                Tell(onMorning);
                ShowDay();
                break;
            case DayPhase.Day:
                _isDay = true;
                Tell(onDay);
                AnalyticsEvents.DayStarted(dayTime.D);
                break;
            case DayPhase.Sunset:
                Tell(onSunset);
                ShowSunset();
                break;
            case DayPhase.Night:
                _isDay = false;
                Tell(onNight);
                sun?.Hide();
                AnalyticsEvents.NightStarted(dayTime.D);
                _skipMorningTransition = false;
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

    /// <summary>Whoever missed to leave must not hear the next level's day.</summary>
    static void ForgetListeners() => onMorning = onDay = onSunset = onNight = OnPhaseChanged = null;

    /// <summary>Tells about once a second how much time has passed; whatever is built or repaired lives by it.</summary>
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

    /// <summary>Who sees the next morning has won the day.</summary>
    sealed class WinDueToNightEndedModule(DayNightCycle cycle, GameEventBus gameEventBus)
    {
        public void onMorning()
        {
            Log.Info("DayNightCycle calling WinRulePassedEvent due to morning event callbacvk");
            if (cycle.dayTime.D <= 0) return;
            try { gameEventBus.PostEvent(new WinRulePassedEvent(WinType.DayEnded, cycle.World.Clock.GetLocalNow().DateTime)); }
            catch (Exception error) { Log.Error($"Something bad happened during WinLevelEvent invoking\n{error}"); }
            cycle._stopped = true;
        }
    }
}
