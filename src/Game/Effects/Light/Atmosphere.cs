namespace Fenholt.Effects;

/// <summary>Adapts haze, rim light and vignette to the time of day.</summary>
public sealed class Atmosphere : Component
{
    /// <summary>How much brighter the pools of moonlight are than the rest of the night.</summary>
    const float MoonlitMore = 1.55f;

    const float RayStrength = 0.5f;

    /// <summary>The distance over which the gloom increases at its ends.</summary>
    const float IntoGloom = 16;

    public required DayNightCycle cycle;
    public required DayLight dayLight;

    /// <summary>Sorted by hour, starting at midnight.</summary>
    public required (float Hour, LightOfHour Look)[] hours;

    /// <summary>Replaces the light of the hour, as far as the look of the blood moon is shown.</summary>
    public required LightOfHour bloodMoon;
    public required PostVolume usualLook;
    public required PostVolume bloodMoonLook;

    /// <summary>An area that is dark even by day, and its light.</summary>
    public (float From, float To) gloom;
    public Color gloomLight = Color.White, gloomHaze = Color.White;

    public SpriteRenderer? sunShine;
    public SpriteRenderer? sunRays;
    public SpriteRenderer? moonShine;
    public SpriteRenderer? bloodMoonSky;
    public SpriteRenderer[] clouds = [];
    public PointLight[] moonlight = [];

    protected override void OnLateFrame()
    {
        var now = At(cycle.HourOfLight);
        var redness = bloodMoonLook.Weight;
        if (redness > 0)
        {
            now = LightOfHour.Lerp(now, bloodMoon, redness);
            dayLight.Color = Color.Lerp(dayLight.Color, bloodMoon.Light, redness);
        }
        (dayLight.Haze, dayLight.Rim, dayLight.RimsCrowds) = (now.Haze, now.Rim, redness > 0);
        Darken(1 - MathF.Min(now.Moonlight, 1));
        usualLook.Profile = usualLook.Profile with { Vignette = now.Vignette };
        foreach (var cloud in clouds) cloud.Color = Color.White.WithAlpha(now.Clouds);
        foreach (var pool in moonlight) (pool.Color, pool.Intensity) = (dayLight.Color * MoonlitMore, now.Moonlight);
        if (sunShine is not null) sunShine.Color = now.SunShine;
        if (moonShine is not null) moonShine.Color = now.MoonShine;
        if (sunRays is not null) sunRays.Color = now.SunShine.WithAlpha(now.SunShine.A * RayStrength);
        if (bloodMoonSky is not null) bloodMoonSky.Color = Color.White.WithAlpha(redness);
    }

    /// <summary>Only darkens the daylight, because the night is dark enough.</summary>
    void Darken(float daylight)
    {
        if (World.Drawing.Camera is not { } camera) return;
        var inside = MathF.Min(camera.Position.X - gloom.From, gloom.To - camera.Position.X);
        var share = Math.Clamp(inside / IntoGloom + 0.5f, 0, 1) * daylight;
        if (share == 0) return;
        dayLight.Color = Color.Lerp(dayLight.Color, dayLight.Color * gloomLight, share);
        dayLight.Haze = Color.Lerp(dayLight.Haze, dayLight.Haze * gloomHaze, share);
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
/// <param name="Haze">The colour into which distant objects fade.</param>
/// <param name="Rim">The colour of the light on upper edges. Clear: none.</param>
/// <param name="SunShine">The glow around the sun. Alpha is its strength.</param>
/// <param name="MoonShine">The glow around the moon.</param>
/// <param name="Clouds">The opacity of the clouds.</param>
/// <param name="Moonlight">The strength of the pools of moonlight that make approaching enemies visible.</param>
public readonly record struct LightOfHour(
    Color Light, Color Haze, Color Rim, Color SunShine, Color MoonShine, float Clouds, float Vignette, float Moonlight = 0)
{
    public static LightOfHour Lerp(in LightOfHour from, in LightOfHour to, float share) => new(
        Color.Lerp(from.Light, to.Light, share), Color.Lerp(from.Haze, to.Haze, share), Color.Lerp(from.Rim, to.Rim, share),
        Color.Lerp(from.SunShine, to.SunShine, share), Color.Lerp(from.MoonShine, to.MoonShine, share),
        float.Lerp(from.Clouds, to.Clouds, share), float.Lerp(from.Vignette, to.Vignette, share),
        float.Lerp(from.Moonlight, to.Moonlight, share));
}
