using System.Collections;

namespace Fenholt.Engine;

/// <summary>What a curve does before its first and after its last key.</summary>
public enum CurveWrap { Hold, Loop, PingPong }

/// <summary>
/// A curve through keys of time and value. It is smooth unless a key sets its own slope:
/// <c>new Curve { (0, 0), (0.3, 1.2), (1, 1) }</c>.
/// </summary>
public sealed class Curve(CurveWrap wrap = CurveWrap.Hold) : IEnumerable<Curve.Key>
{
    public readonly record struct Key(float Time, float Value, float Slope);

    readonly List<Key> _keys = [];
    readonly List<bool> _hasSlope = [];

    public CurveWrap Wrap { get; init; } = wrap;
    public int KeyCount => _keys.Count;
    public float Start => _keys.Count > 0 ? _keys[0].Time : 0;
    public float End => _keys.Count > 0 ? _keys[^1].Time : 0;

    public static Curve Line(float from, float to) => new() { (0, from, to - from), (1, to, to - from) };

    /// <summary>Keys must be added in the order of their times.</summary>
    public void Add((double Time, double Value) key) => Insert(new Key((float)key.Time, (float)key.Value, 0), hasSlope: false);

    public void Add((double Time, double Value, double Slope) key) =>
        Insert(new Key((float)key.Time, (float)key.Value, (float)key.Slope), hasSlope: true);

    public float At(float time)
    {
        if (_keys.Count == 0) return 0;
        time = Wrapped(time);
        if (time <= Start) return _keys[0].Value;
        if (time >= End) return _keys[^1].Value;
        var next = 1;
        while (_keys[next].Time < time) next++;
        var (a, b) = (_keys[next - 1], _keys[next]);
        var span = b.Time - a.Time;
        var u = (time - a.Time) / span;
        var (u2, u3) = (u * u, u * u * u);
        return (2 * u3 - 3 * u2 + 1) * a.Value + (u3 - 2 * u2 + u) * span * a.Slope
            + (3 * u2 - 2 * u3) * b.Value + (u3 - u2) * span * b.Slope;
    }

    public IEnumerator<Key> GetEnumerator() => _keys.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    void Insert(Key key, bool hasSlope)
    {
        if (_keys.Count > 0 && key.Time <= End) throw new ArgumentException($"The key at {key.Time} does not follow {End}");
        _keys.Add(key);
        _hasSlope.Add(hasSlope);
        for (var i = Math.Max(_keys.Count - 2, 0); i < _keys.Count; i++)
            if (!_hasSlope[i])
                _keys[i] = _keys[i] with { Slope = SlopeThrough(i) };
    }

    /// <summary>Flat at peaks, valleys and ends, so that the curve does not overshoot its keys.</summary>
    float SlopeThrough(int i)
    {
        if (i == 0 || i == _keys.Count - 1) return 0;
        var (before, key, after) = (_keys[i - 1], _keys[i], _keys[i + 1]);
        if ((key.Value - before.Value) * (after.Value - key.Value) <= 0) return 0;
        return (after.Value - before.Value) / (after.Time - before.Time);
    }

    float Wrapped(float time)
    {
        var span = End - Start;
        if (Wrap == CurveWrap.Hold || span <= 0) return time;
        var cycles = (time - Start) / span;
        var whole = MathF.Floor(cycles);
        var rest = cycles - whole;
        if (Wrap == CurveWrap.PingPong && (int)whole % 2 != 0) rest = 1 - rest;
        return Start + rest * span;
    }
}
