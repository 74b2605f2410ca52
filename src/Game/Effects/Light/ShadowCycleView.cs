namespace Fenholt.Effects;

/// <summary>Moves a shadow away from the sun. It is long when the sun is low, and faint at night.</summary>
public sealed class ShadowCycleView : Component
{
    const float _SHADOW_LENGHT_MULTIPLIER = 1.5f;
    const float DarkestShadow = 0.3f;

    /// <summary>Smaller changes are invisible and are skipped, because a crowd has many shadows.</summary>
    const float Step = 0.004f;

    /// <summary>No sun shines below this height.</summary>
    const float Underground = -20;

    public required PictureRenderer shadow;

    DayNightCycle? _cycle;
    float _width;
    float _x = float.NaN;

    [Inject(Optional = true)]
    void Construct(DayNightCycle? cycle) => _cycle = cycle;

    protected override void OnCreated() => _width = shadow.Transform.LocalScale.X;

    protected override void OnFrame()
    {
        // Without a clock the shadow stays below the feet.
        if (_cycle is not { sun: not null } cycle) return;
        var isUnderground = Position.Y < Underground;
        shadow.Color = shadow.Color.WithAlpha(isUnderground ? DarkestShadow : Math.Clamp(cycle.SunIntencity * cycle.SunInnerRadius, 0, DarkestShadow));
        var x = isUnderground ? 0 : -MathF.Sin(cycle.GetSunAngle() * MathF.PI / 180) * _SHADOW_LENGHT_MULTIPLIER;
        var pose = shadow.Transform;
        // Turning round must not move the shadow to the other side.
        if (pose.Parent is { Scale.X: < 0 }) x = -x;
        if (MathF.Abs(x - _x) < Step) return;
        _x = x;
        pose.LocalScale = pose.LocalScale with { X = _width * MathF.Max(1, MathF.Abs(x)) };
        pose.LocalPosition = pose.LocalPosition with { X = x };
    }
}
