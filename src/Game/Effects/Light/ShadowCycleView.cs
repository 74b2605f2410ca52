namespace Fenholt.Effects;

/// <summary>Lets a shadow fall away from the sun: long and to the side when it stands low, and faint at night.</summary>
public sealed class ShadowCycleView : Component
{
    const float _SHADOW_LENGHT_MULTIPLIER = 1.5f;
    const float DarkestShadow = 0.3f;

    public PictureRenderer shadow = null!;

    DayNightCycle? _cycle;
    float _width;

    [Inject(Optional = true)]
    void Construct(DayNightCycle? cycle) => _cycle = cycle;

    protected override void OnCreated() => _width = shadow.Transform.LocalScale.X;

    protected override void OnFrame()
    {
        // Where nobody counts the hours it stays below the feet.
        if (_cycle is not { sun: not null } cycle) return;
        var x = -MathF.Sin(cycle.GetSunAngle() * MathF.PI / 180) * _SHADOW_LENGHT_MULTIPLIER;
        var pose = shadow.Transform;
        if (x is > 1 or < -1) pose.LocalScale = pose.LocalScale with { X = _width * MathF.Abs(x) };
        // Whoever turns round does not take the sun with him.
        pose.LocalPosition = pose.LocalPosition with { X = pose.Parent is { Scale.X: < 0 } ? -x : x };
        shadow.Color = shadow.Color.WithAlpha(Math.Clamp(cycle.SunIntencity * cycle.SunInnerRadius, 0, DarkestShadow));
    }
}
