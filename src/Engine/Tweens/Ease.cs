/*
 * Computes easing curves from one formula per family. At splits the enum value into a family and a
 * direction, In holds the rising curve, and the other directions are mirrored from it.
 */
namespace Fenholt.Engine;

public enum Ease
{
    /// <summary>
    /// At calculates with these positions: Linear is first, then come In, Out and InOut of each
    /// family, in the order of the cases in In. InOutCubic is 9, so (9 - 1) / 3 gives family 2,
    /// remainder 2.
    /// </summary>
    Linear,
    InSine, OutSine, InOutSine,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    InQuint, OutQuint, InOutQuint,
    InExpo, OutExpo, InOutExpo,
    InCirc, OutCirc, InOutCirc,
    InElastic, OutElastic, InOutElastic,
    InBack, OutBack, InOutBack,
    InBounce, OutBounce, InOutBounce,
}

public static class Easing
{
    /// <summary>Maps 0..1 to 0..1; "back" and "elastic" overshoot on the way.</summary>
    public static float At(this Ease ease, float t)
    {
        if (ease == Ease.Linear) return t;
        var (family, way) = Math.DivRem((int)ease - 1, 3);
        return way switch
        {
            0 => In(family, t),
            1 => 1 - In(family, 1 - t),
            _ => t < 0.5f ? In(family, 2 * t) / 2 : 1 - In(family, 2 - 2 * t) / 2,
        };
    }

    /// <summary>
    /// The ends are exact: without the check, family 5 would start at about 0.001.
    /// </summary>
    static float In(int family, float t) => t <= 0 ? 0 : t >= 1 ? 1 : family switch
    {
        0 => 1 - MathF.Cos(t * MathF.PI / 2),
        1 => t * t,
        2 => t * t * t,
        3 => t * t * t * t,
        4 => t * t * t * t * t,
        5 => MathF.Pow(2, 10 * (t - 1)),
        6 => 1 - MathF.Sqrt(1 - t * t),
        7 => -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * MathF.Tau / 0.3f),
        8 => t * t * (2.70158f * t - 1.70158f),
        _ => 1 - Bounce(1 - t),
    };

    static float Bounce(float t)
    {
        const float steepness = 7.5625f;
        if (t < 1 / 2.75f) return steepness * t * t;
        // Each later arc starts and ends at 1 and dips to height at its middle.
        var (middle, height) = t < 2 / 2.75f ? (1.5f, 0.75f) : t < 2.5f / 2.75f ? (2.25f, 0.9375f) : (2.625f, 0.984375f);
        t -= middle / 2.75f;
        return steepness * t * t + height;
    }
}
