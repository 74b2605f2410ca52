namespace Fenholt.Effects;

/// <summary>Keeps the air, the lines of light on upper edges and the corners of the picture in step with the clock.</summary>
public sealed class Atmosphere : Component
{
    /// <summary>How much brighter than the night itself.</summary>
    const float MoonlitMore = 1.55f;

    const float RayStrength = 0.5f;

    /// <summary>The way on which the gloom grows.</summary>
    const float IntoGloom = 16;

    public required DayNightCycle cycle;
    public required DayLight dayLight;

    /// <summary>By hours, from midnight on.</summary>
    public required (float Hour, LightOfHour Look)[] hours;

    /// <summary>Takes the place of them all as far as the blood moon's look does.</summary>
    public required LightOfHour bloodMoon;
    public required PostVolume usualLook;
    public required PostVolume bloodMoonLook;

    /// <summary>A stretch over which no day is bright, and its light.</summary>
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

    /// <summary>The night needs no help.</summary>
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
/// <param name="Haze">The colour of the air, into which far things sink.</param>
/// <param name="Rim">The line of light on upper edges; clear: none.</param>
/// <param name="SunShine">What spreads around the sun; alpha is its power.</param>
/// <param name="MoonShine">The same of the moon.</param>
/// <param name="Clouds">How clearly they stand before the sky.</param>
/// <param name="Moonlight">The power of the pools of light where enemies come from, so that they stand out.</param>
public readonly record struct LightOfHour(
    Color Light, Color Haze, Color Rim, Color SunShine, Color MoonShine, float Clouds, float Vignette, float Moonlight = 0)
{
    public static LightOfHour Lerp(in LightOfHour from, in LightOfHour to, float share) => new(
        Color.Lerp(from.Light, to.Light, share), Color.Lerp(from.Haze, to.Haze, share), Color.Lerp(from.Rim, to.Rim, share),
        Color.Lerp(from.SunShine, to.SunShine, share), Color.Lerp(from.MoonShine, to.MoonShine, share),
        float.Lerp(from.Clouds, to.Clouds, share), float.Lerp(from.Vignette, to.Vignette, share),
        float.Lerp(from.Moonlight, to.Moonlight, share));
}
