namespace Fenholt.Level;

/// <summary>Shows the time of day by sky and light. A level may lack any of these objects.</summary>
partial class DayNightCycle
{
    const float NightLight = 0.42f;

    public Gradient lightColor = [];
    public Celestial? sun;
    public Celestial? moon;
    public BackGroundController? scyBackGroundController;
    public LightController? dayLight;

    ILightHandler? _lightHandler;
    Sky _sky;

    enum Sky { None, Day, Evening, Night }

    /// <summary>The hour that decides the light. The first hour of a day is already as bright as the end of the morning.</summary>
    public float HourOfLight => Hours < Dawn ? Hours : MathF.Max(Hours, Dawn + tranzitionHours);

    float Evening => Sunset - tranzitionHours;

    public float SunIntencity => dayLight?.LightIntensity ?? 0;
    public float SunInnerRadius => dayLight?.InnerRadius ?? 0;

    /// <summary>In degrees. 0 is upright, and negative values are on the left.</summary>
    public float GetSunAngle()
    {
        var way = sun is null ? Vector2.Zero : (sun.Position - Position).AsVector2();
        return way.Length() < 1e-15f ? 0 : float.RadiansToDegrees(MathF.Atan2(way.X, way.Y));
    }

    public void ActivateLight(bool value)
    {
        if (dayLight is not null) dayLight.Light.Enabled = value;
    }

    public void EnableLight() => dayLight?.SetLightIntensity(1);
    public void DisableLight() => dayLight?.ChangeLightIntensity(2 * GetHourDuration(withoutTick: false), NightLight, null);

    void PrepareLight()
    {
        if (dayLight is null) return;
        _lightHandler = dayLight.Get<ILightHandler>();
        _lightHandler?.GetComponent();
        if (sun is not null) dayLight.Position = sun.Position;
    }

    void ShowTimeOfDay()
    {
        ShowSky();
        ShowBodies();
        _lightHandler?.SetParameters(lightColor.At(HourOfLight / 24));
        if (CurrentPhase == DayPhase.Day) dayLight?.SetIntensity(ShareOfLight(Hours));
        else if (CurrentPhase != DayPhase.Morning) dayLight?.SetLightIntensity(EveningLight(dayLight));
    }

    /// <summary>Each sky starts to fade in at its hour. If the level starts later, the fade starts at the matching point.</summary>
    void ShowSky()
    {
        var (sky, since) = Hours < Dawn
            ? (Sky.Day, 0)
            : Hours < Evening - 1 ? (Sky.Day, Dawn) : Hours < Evening ? (Sky.Evening, Evening - 1) : (Sky.Night, Evening);
        if (sky == _sky || scyBackGroundController is not { } skies) return;
        _sky = sky;
        var fade = GetHourDuration(withoutTick: true);
        var passed = MathF.Max(Hours - since, 0) * DayTime.ConvertToHours(1) / _dayDurationCoef;
        if (sky == Sky.Day) skies.TransitToDay(fade, doPlay: true, null, passed);
        else if (sky == Sky.Evening) skies.TransitToEvening(fade, doPlay: true, null, passed);
        else if (passed < fade) skies.TransitToNight(fade, doPlay: true, null, passed);
        else skies.SetNight();
    }

    void ShowBodies()
    {
        var (hours, dawn, sunset) = (Hours, Dawn, Sunset);
        Show(sun, CurrentPhase != DayPhase.Night, (hours - dawn) / (sunset - dawn));
        Show(moon, IsDark, (hours - sunset) / (24 - sunset + dawn));
    }

    static void Show(Celestial? body, bool isUp, float way)
    {
        if (body is null) return;
        if (isUp != body.Object.Active)
        {
            if (isUp) body.Appear();
            else body.Hide();
        }
        body.Move(Math.Clamp(way, 0, 1));
    }

    /// <summary>A position on the light's intensity curve.</summary>
    float ShareOfLight(float hours) => (MathF.Max(hours, Dawn + tranzitionHours + 0.5f) - Dawn) / (Sunset - 0.5f * Dawn);

    float EveningLight(LightController light) =>
        float.Lerp(light.intensityCurve.At(ShareOfLight(Evening)), NightLight, Math.Clamp((Hours - Evening) / tranzitionHours, 0, 1));
}
