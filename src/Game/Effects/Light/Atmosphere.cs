using Fenholt.Level;

namespace Fenholt.Effects;

/// <summary>Keeps the air, the lines of light on upper edges and the corners of the picture in step with the clock.</summary>
public sealed class Atmosphere : Component
{
    public required DayNightCycle cycle;
    public required DayLight dayLight;

    /// <summary>By hours, from midnight on.</summary>
    public required (float Hour, LightOfHour Look)[] hours;

    /// <summary>Takes the place of them all as far as the blood moon's look does.</summary>
    public required LightOfHour bloodMoon;
    public required PostVolume usualLook;
    public required PostVolume bloodMoonLook;

    /// <summary>What shines around the sun and the moon.</summary>
    public SpriteRenderer[] shines = [];
    public SpriteRenderer? bloodMoonSky;

    protected override void OnLateFrame()
    {
        var now = At(cycle.HourOfLight);
        var redness = bloodMoonLook.Weight;
        if (redness > 0)
        {
            now = LightOfHour.Lerp(now, bloodMoon, redness);
            dayLight.Color = Color.Lerp(dayLight.Color, bloodMoon.Light, redness);
        }
        (dayLight.Haze, dayLight.Rim) = (now.Haze, now.Rim);
        usualLook.Profile = usualLook.Profile with { Vignette = now.Vignette };
        foreach (var shine in shines) shine.Color = now.Shine;
        if (bloodMoonSky is not null) bloodMoonSky.Color = Color.White.WithAlpha(redness);
    }

    LightOfHour At(float hour)
    {
        var next = 0;
        while (next < hours.Length && hours[next].Hour <= hour) next++;
        if (next == 0) return hours[0].Look;
        if (next == hours.Length) return hours[^1].Look;
        var (from, to) = (hours[next - 1], hours[next]);
        return LightOfHour.Lerp(from.Look, to.Look, (hour - from.Hour) / (to.Hour - from.Hour));
    }
}

/// <param name="Light">Multiplies everything that no lamp reaches.</param>
/// <param name="Haze">The colour of the air, into which far things sink.</param>
/// <param name="Rim">The line of light on upper edges; clear: none.</param>
/// <param name="Shine">What spreads around the sun or the moon; alpha is its power.</param>
public readonly record struct LightOfHour(Color Light, Color Haze, Color Rim, Color Shine, float Vignette)
{
    public static LightOfHour Lerp(in LightOfHour from, in LightOfHour to, float share) => new(
        Color.Lerp(from.Light, to.Light, share), Color.Lerp(from.Haze, to.Haze, share), Color.Lerp(from.Rim, to.Rim, share),
        Color.Lerp(from.Shine, to.Shine, share), float.Lerp(from.Vignette, to.Vignette, share));
}
