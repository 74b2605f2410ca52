/*
 * Drives one SceneLight, either at once through the setters or over time. Change holds a single
 * tween for intensity and colour, so starting either one kills the one that runs.
 * ChangeColorOverTime is a routine without this tween, so Change does not stop it. OnCreated must
 * run first, because it fetches the light.
 */
namespace Fenholt.Effects;

/// <summary>Sets a light by curves and changes it over time.</summary>
public sealed class LightController : Component
{
    public Curve intensityCurve = Curve.Line(1, 1);
    public Curve innerRadiusCurve = Curve.Line(0, 1);
    public Curve OuterRadiusCurve = Curve.Line(0, 1);

    float _outerRadius;
    Tween? _change;

    public SceneLight Light { get; private set; } = null!;
    public float LightIntensity => Light.Intensity;
    public float InnerRadius => Light.InnerRadius;

    protected override void OnCreated()
    {
        Light = Require<SceneLight>();
        _outerRadius = Light.OuterRadius;
    }

    public void SetIntensity(float t) => Light.Intensity = intensityCurve.At(t);
    public void SetLightIntensity(float value) => Light.Intensity = value;
    /// <summary>
    /// Depends on the current outer radius, so set that one first.
    /// </summary>
    public void SetInnerRadius(float value) => Light.InnerRadius = Math.Clamp(innerRadiusCurve.At(value), 0, 1) * Light.OuterRadius;
    public void SetInnerRadiusRelative(float t) => Light.InnerRadius = Light.OuterRadius * Math.Clamp(t, 0, Light.OuterRadius);
    /// <summary>
    /// Scales the radius stored in OnCreated, so repeated calls do not add up: 8 at a curve value
    /// of 0.5 gives 4 each time.
    /// </summary>
    public void SetOuterRadius(float value) => Light.OuterRadius = Math.Clamp(OuterRadiusCurve.At(value), 0, 1) * _outerRadius;

    public void ChangeLightIntensity(float time, float intensity, Action? callback) =>
        Change(time, Light.Intensity, intensity, value => Light.Intensity = value, callback);

    public void ChangeLightColor(float time, Color color)
    {
        var from = Light.Color;
        // Change only tweens numbers, so it runs a share from 0 to 1 between the two colours.
        Change(time, 0, 1, t => Light.Color = Color.Lerp(from, color, t), callback: null);
    }

    public IEnumerator<Wait> ChangeColorOverTime(float time, Color endColor)
    {
        var from = Light.Color;
        for (var passed = 0f; passed < time; passed += World.Time.Delta)
        {
            Light.Color = Color.Lerp(from, endColor, passed / time);
            yield return Wait.NextFrame;
        }
        // The loop ends before the share reaches 1, and with a time of zero it does not run at
        // all.
        Light.Color = endColor;
    }

    void Change(float time, float from, float to, Action<float> set, Action? callback)
    {
        _change?.Kill();
        _change = World.Tweens.Run(this, from, to, time, set).Eased(Ease.Linear);
        if (callback is not null) _change.OnComplete(callback);
    }
}
