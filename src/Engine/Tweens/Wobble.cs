using System.Numerics;

namespace Fenholt.Engine;

/// <summary>Swings around a resting state and returns exactly to it.</summary>
sealed class Wobble : Tween
{
    readonly Func<float, Vector3> _offsetAt;
    readonly Action _begin;
    readonly Action<Vector3, Vector3> _show;
    Vector3 _offset;

    /// <param name="show">Receives the current offset from rest and the previous one.</param>
    internal Wobble(object target, float seconds, Func<float, Vector3> offsetAt, Action begin, Action<Vector3, Vector3> show)
        : base(target, Ease.Linear)
    {
        (_offsetAt, _begin, _show) = (offsetAt, begin, show);
        Duration = seconds;
    }

    /// <summary>One push that fades out. Elasticity, from 0 to 1, is how far it swings to the other side.</summary>
    public static Func<float, Vector3> Punch(Vector3 blow, float seconds, int vibrato, float elasticity)
    {
        var swings = Math.Max((int)(vibrato * seconds), 2);
        elasticity = Math.Clamp(elasticity, 0, 1);
        return t =>
        {
            var swing = t >= 1 ? 0 : MathF.Sin(t * swings * MathF.PI) * (1 - t);
            return blow * (swing < 0 ? swing * elasticity : swing);
        };
    }

    /// <summary>Shakes back and forth. Randomness, in degrees, is how far each move may differ from the opposite of the last one.</summary>
    public static Func<float, Vector3> Shake(GameRandom random, Vector3 strength, float seconds, int vibrato, float randomness, bool fadeOut)
    {
        var stops = new Vector3[Math.Max((int)(vibrato * seconds), 2) + 1];
        var angle = random.Range(0, 360f);
        for (var i = 1; i < stops.Length - 1; i++)
        {
            angle += 180 + random.Range(-randomness, randomness);
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            var fade = fadeOut ? 1 - i / (float)stops.Length : 1;
            stops[i] = strength * new Vector3(cos, sin, i % 2 == 0 ? 1 : -1) * fade;
        }
        return t =>
        {
            var at = t * (stops.Length - 1);
            var i = Math.Min((int)at, stops.Length - 2);
            return Vector3.Lerp(stops[i], stops[i + 1], at - i);
        };
    }

    private protected override void Begin()
    {
        _offset = Vector3.Zero;
        _begin();
    }

    private protected override void Show(float share)
    {
        var offset = _offsetAt(share);
        _show(offset, _offset);
        _offset = offset;
    }
}
