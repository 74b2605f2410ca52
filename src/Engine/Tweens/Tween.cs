namespace Fenholt.Engine;

public enum LoopKind { Restart, Yoyo }

/// <summary>
/// A change that plays over time, starting with the next frame. It continues while its target is inactive, and ends without
/// callbacks when its target or owner is destroyed.
/// </summary>
public abstract class Tween : IAwaited
{
    // Despite rounding, a tween has to end in the same frame as a wait of the same length.
    const double Slack = 1e-6;
    const int Endless = int.MaxValue;

    Func<float, float> _ease = static t => t;
    float _delay;
    int _loops = 1;
    LoopKind _loopKind;
    int _cycle;
    double _elapsed;
    Tweens? _all;
    GameTime? _time;
    double _clockThen;
    bool _begun, _rewound, _ended, _killed;
    Action? _started, _updated, _completed;

    private protected Tween(object? target, Ease ease)
    {
        Target = target;
        Eased(ease);
    }

    public object? Target { get; }
    public object? Owner { get; private set; }
    public TimeBase TimeBase { get; private set; }

    /// <summary>The seconds of one cycle.</summary>
    public double Duration { get; private protected set; }
    public bool IsOver => _ended || _killed;

    internal bool IsPart { get; private set; }
    internal double WholeDuration => _delay + Duration * (_loops == Endless ? 1 : _loops);
    internal virtual bool IsOrphan => IsGone(Target) || IsGone(Owner);

    public Tween Eased(Ease ease) => Eased(t => ease.At(t));
    public Tween Eased(Curve curve) => Eased(curve.At);

    public Tween Eased(Func<float, float> ease)
    {
        _ease = ease;
        return this;
    }

    public Tween After(float seconds)
    {
        _delay = seconds;
        return this;
    }

    public Tween Looped(int times, LoopKind kind = LoopKind.Restart)
    {
        (_loops, _loopKind) = (Math.Max(times, 1), kind);
        return this;
    }

    public Tween Forever(LoopKind kind = LoopKind.Restart) => Looped(Endless, kind);

    /// <summary>Continues while the game is paused.</summary>
    public Tween Unscaled() => On(TimeBase.Unscaled);

    public Tween On(TimeBase timeBase)
    {
        TimeBase = timeBase;
        if (_time is not null) _clockThen = ClockNow(_time);
        return this;
    }

    /// <summary>Lets <see cref="Tweens.Complete"/> and similar methods find the tween by its owner, too.</summary>
    public Tween OwnedBy(object owner)
    {
        Owner = owner;
        return this;
    }

    public Tween OnStart(Action action)
    {
        _started += action;
        return this;
    }

    public Tween OnUpdate(Action action)
    {
        _updated += action;
        return this;
    }

    public Tween OnComplete(Action action)
    {
        _completed += action;
        return this;
    }

    /// <summary>Jumps to the end and runs the end callbacks before it returns. An endless tween jumps to the end of a cycle.</summary>
    public void Complete()
    {
        if (IsOver) return;
        if (IsOrphan)
        {
            Kill();
            return;
        }
        BeginOnce();
        _cycle = _loops == Endless ? 0 : _loops - 1;
        ShowEnd();
        Finish();
    }

    /// <summary>Plays again from the current state of its target, even after it was over. Reusing a frequent tween avoids garbage.</summary>
    public void Restart()
    {
        (_cycle, _elapsed) = (0, 0);
        _begun = _rewound = _ended = _killed = false;
        _all!.Restart(this);
    }

    /// <summary>Stops where it is, without callbacks.</summary>
    public void Kill() => _killed = true;

    private protected abstract void Begin();

    /// <summary>Shows the state at an eased fraction of the cycle.</summary>
    private protected abstract void Show(float share);

    internal void BecomePart() => IsPart = true;

    internal bool IsFiledUnder(object key) => Covers(key) || Owner == key;
    internal virtual bool Covers(object key) => Target == key;

    internal void Start(Tweens all, GameTime time)
    {
        (_all, _time) = (all, time);
        _clockThen = ClockNow(time);
    }

    internal void Advance(GameTime time)
    {
        var now = ClockNow(time);
        var passed = now - _clockThen;
        _clockThen = now;
        _elapsed += passed;
        MoveTo(_elapsed);
    }

    /// <summary>Moves to this many seconds after the start, including the delay.</summary>
    internal void MoveTo(double time)
    {
        time -= _delay;
        if (_killed || _ended || time < 0) return;
        BeginOnce();
        _rewound = false;
        if (time + Slack < Duration * _loops && Duration > 0)
        {
            ShowAt(time);
            return;
        }
        PassCycles(_loops == Endless ? 0 : _loops - 1);
        if (_killed) return;
        ShowEnd();
        Finish();
    }

    /// <summary>Only a sequence moves its parts back, to play backwards or to start again.</summary>
    internal void MoveBackTo(double time)
    {
        time -= _delay;
        if (_killed || _rewound || !_begun || time > 0 && time >= Duration * _loops) return;
        _ended = false;
        if (time > 0)
        {
            ShowAt(time);
            return;
        }
        _rewound = true;
        _cycle = 0;
        Show(0);
    }

    static bool IsGone(object? thing) => thing switch
    {
        Component component => component.IsDestroyed,
        Transform transform => transform.Object.IsDestroyed,
        SceneObject target => target.IsDestroyed,
        _ => false,
    };

    bool IsTurned => _loopKind == LoopKind.Yoyo && _cycle % 2 == 1;

    void BeginOnce()
    {
        if (_begun) return;
        _begun = true;
        Begin();
        _started?.Invoke();
    }

    void ShowAt(double time)
    {
        // When a sequence plays backwards, rounding must not lead to a cycle after the last one.
        var cycle = Math.Min((int)((time + Slack) / Duration), _loops - 1);
        PassCycles(cycle);
        if (_killed) return;
        _cycle = cycle;
        var share = (float)Math.Clamp(time / Duration - cycle, 0, 1);
        Show(_ease(IsTurned ? 1 - share : share));
        _updated?.Invoke();
    }

    /// <summary>Runs through every cycle that a long frame has skipped, because parts of a sequence may have callbacks there.</summary>
    void PassCycles(int upTo)
    {
        while (_cycle < upTo && !_killed)
        {
            ShowEnd();
            _cycle++;
            if (_loopKind == LoopKind.Restart) Show(0);
        }
    }

    void ShowEnd()
    {
        Show(_ease(IsTurned ? 0 : 1));
        _updated?.Invoke();
    }

    void Finish()
    {
        // A callback of the last step may have killed the tween.
        if (_killed) return;
        _ended = true;
        _completed?.Invoke();
    }

    double ClockNow(GameTime time) => TimeBase switch
    {
        TimeBase.Game => time.Now,
        TimeBase.Unscaled => time.Unscaled,
        _ => time.Physics,
    };
}
