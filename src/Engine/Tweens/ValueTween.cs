using System.Numerics;

namespace Fenholt.Engine;

/// <summary>Changes a value to its end. It starts from the value at the time when the tween really starts.</summary>
public sealed class ValueTween<T> : Tween
{
    readonly Func<T> _get;
    readonly Action<T> _set;
    readonly Arithmetic<T> _arithmetic;
    readonly T _given;
    T _from = default!;
    T _to;
    bool _hasFrom, _isRelative;

    internal ValueTween(object target, Arithmetic<T> arithmetic, Func<T> get, Action<T> set, T to, float seconds)
        : base(target, Ease.OutQuad)
    {
        (_arithmetic, _get, _set, _given, _to) = (arithmetic, get, set, to, to);
        Duration = seconds;
    }

    /// <summary>Sets the start value, which the target takes at once.</summary>
    public ValueTween<T> From(T start)
    {
        _from = start;
        _hasFrom = true;
        _set(start);
        return this;
    }

    /// <summary>Makes the end value relative to the start.</summary>
    public ValueTween<T> Relative()
    {
        _isRelative = true;
        return this;
    }

    private protected override void Begin()
    {
        if (!_hasFrom) _from = _get();
        if (_isRelative) _to = _arithmetic.Add(_from, _given);
    }

    private protected override void Show(float share) => _set(share switch
    {
        0 => _from,
        1 => _to,
        _ => _arithmetic.Mix(_from, _to, share),
    });
}

/// <summary>How a tween calculates with one type of value.</summary>
sealed record Arithmetic<T>(Func<T, T, T> Add, Func<T, T, float, T> Mix);

static class Arithmetic
{
    public static readonly Arithmetic<float> Float = new(static (a, b) => a + b, static (a, b, t) => a + (b - a) * t);

    /// <summary>In degrees, along the shortest rotation.</summary>
    public static readonly Arithmetic<float> Angle = new(static (a, b) => a + b, static (a, b, t) => a + Angles.Difference(a, b) * t);

    public static readonly Arithmetic<Vector2> Vector2 = new(static (a, b) => a + b, static (a, b, t) => a + (b - a) * t);
    public static readonly Arithmetic<Vector3> Vector3 = new(static (a, b) => a + b, static (a, b, t) => a + (b - a) * t);
    public static readonly Arithmetic<Color> Color = new(static (a, b) => new Color(a.R + b.R, a.G + b.G, a.B + b.B, a.A + b.A), Engine.Color.Lerp);
    public static readonly Arithmetic<Quaternion> Turn = new(static (a, b) => a * b, Quaternion.Slerp);
}
