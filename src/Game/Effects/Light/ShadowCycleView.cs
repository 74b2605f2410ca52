namespace Fenholt.Effects;

/// <summary>Moves and stretches an object's shadow with the sun.</summary>
public sealed class ShadowCycleView : Component
{
    const float _SHADOW_LENGHT_MULTIPLIER = 1.5f;
    const float DarkestShadow = 0.3f;

    public PictureRenderer shadow = null!;

    DayNightCycle _cycle = null!;

    [Inject]
    void Construct(DayNightCycle cycle) => _cycle = cycle;

    protected override void OnFrame()
    {
        var x = MathF.Sin(_cycle.GetSunAngle() * MathF.PI / 180) * _SHADOW_LENGHT_MULTIPLIER;
        var pose = shadow.Transform;
        if (x is > 1 or < -1) pose.LocalScale = pose.LocalScale with { X = x };
        pose.LocalPosition = pose.LocalPosition with { X = x };
        shadow.Color = shadow.Color.WithAlpha(Math.Clamp(_cycle.SunIntencity * _cycle.SunInnerRadius, 0, DarkestShadow));
    }
}
