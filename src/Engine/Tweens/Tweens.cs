using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// All running tweens of the world. They can be found by their target (what is changed) or by their owner
/// (the object that started them).
/// </summary>
public sealed class Tweens(GameTime time, GameRandom random)
{
    readonly List<Tween> _running = [];

    internal int RunningCount => _running.Count(static tween => !tween.IsOver && !tween.IsPart);

    internal GameRandom Random => random;

    public Sequence Sequence() => Start(new Sequence());

    /// <summary>Changes any value that can be read and set. It starts from the current value.</summary>
    public ValueTween<float> To(object owner, Func<float> get, Action<float> set, float to, float seconds) =>
        Start(new ValueTween<float>(owner, Arithmetic.Float, get, set, to, seconds));

    public ValueTween<Vector2> To(object owner, Func<Vector2> get, Action<Vector2> set, Vector2 to, float seconds) =>
        Start(new ValueTween<Vector2>(owner, Arithmetic.Vector2, get, set, to, seconds));

    /// <summary>Changes a value through a setter. The tween ends at the latest when its owner is destroyed.</summary>
    public ValueTween<float> Run(object owner, float from, float to, float seconds, Action<float> set) =>
        Start(new ValueTween<float>(owner, Arithmetic.Float, () => from, set, to, seconds));

    public bool IsPlaying(object key) => _running.Exists(tween => IsActive(tween, key));

    /// <summary>Sets the end values and runs the end callbacks before it returns.</summary>
    public void Complete(object key) => ForEach(key, static tween => tween.Complete());
    public void Kill(object key) => ForEach(key, static tween => tween.Kill());

    internal Wobble Wobble(object owner, Func<Vector3> get, Action<Vector3> set, float seconds, Func<float, Vector3> offsetAt, bool addsUp)
    {
        var rest = Vector3.Zero;
        return Start(new Wobble(owner, seconds, offsetAt, () => rest = get(),
            (now, before) => set(addsUp ? get() + now - before : rest + now)));
    }

    internal T Start<T>(T tween) where T : Tween
    {
        tween.Start(this, time);
        _running.Add(tween);
        return tween;
    }

    internal void Restart(Tween tween)
    {
        tween.Start(this, time);
        if (!_running.Contains(tween)) _running.Add(tween);
    }

    internal void RunFrame()
    {
        if (time.Delta > 0) Run(TimeBase.Game);
        if (time.UnscaledDelta > 0) Run(TimeBase.Unscaled);
        _running.RemoveAll(static tween => tween.IsOver || tween.IsPart);
    }

    internal void RunPhysicsStep() => Run(TimeBase.Physics);

    void Run(TimeBase timeBase)
    {
        var count = _running.Count;
        for (var i = 0; i < count; i++)
        {
            var tween = _running[i];
            if (tween.TimeBase != timeBase || tween.IsOver || tween.IsPart) continue;
            if (tween.IsOrphan)
            {
                tween.Kill();
                continue;
            }
            try { tween.Advance(time); }
            catch (Exception error)
            {
                tween.Kill();
                Log.Exception(error, tween.Owner ?? tween.Target);
            }
        }
    }

    void ForEach(object key, Action<Tween> act)
    {
        var count = _running.Count;
        for (var i = 0; i < count; i++)
            if (IsActive(_running[i], key))
                act(_running[i]);
    }

    static bool IsActive(Tween tween, object key) => !tween.IsOver && !tween.IsPart && tween.IsFiledUnder(key);
}
