namespace Fenholt.Level;

/// <summary>What the time of day looks like. A level without a window may have no sky.</summary>
partial class DayNightCycle
{
    const float NightLight = 0.42f;

    public Gradient lightColor = [];
    public Celestial? sun;
    public Celestial? moon;
    public BackGroundController? scyBackGroundController;
    public LightController? dayLight;

    ILightHandler? _lightHandler;
    float _lightAtSunset = 1;

    /// <summary>The hour that it looks like: the first hours of a fresh day look as if the morning were over.</summary>
    public float HourOfLight => _skipMorningTransition ? MathF.Max(Hours, Dawn + tranzitionHours) : Hours;

    public float SunIntencity => dayLight?.LightIntensity ?? 0;
    public float SunInnerRadius => dayLight?.InnerRadius ?? 0;

    /// <summary>In degrees from upright, negative while the sun stands on the left.</summary>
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

    void ShowDay()
    {
        moon?.Hide();
        sun?.Appear();
        scyBackGroundController?.TransitToDay(GetHourDuration(withoutTick: true), doPlay: true, null);
    }

    void ShowEvening() => scyBackGroundController?.TransitToEvening(GetHourDuration(withoutTick: true), doPlay: true, null);

    void ShowSunset()
    {
        _lightAtSunset = SunIntencity;
        moon?.Appear();
        scyBackGroundController?.TransitToNight(GetHourDuration(withoutTick: true), doPlay: true, null);
    }

    void ShowNightAtOnce()
    {
        _lightAtSunset = NightLight;
        moon?.Appear();
        scyBackGroundController?.SetNight();
    }

    void ShowTimeOfDay()
    {
        var (hours, dawn, sunset) = (Hours, Dawn, Sunset);
        sun?.Move(Math.Clamp((hours - dawn) / (sunset - dawn), 0, 1));
        moon?.Move(Math.Clamp((hours - sunset) / (24 - sunset + dawn), 0, 1));

        _lightHandler?.SetParameters(lightColor.At(HourOfLight / 24));
        switch (CurrentPhase)
        {
            case DayPhase.Day:
                var time = _skipMorningTransition ? MathF.Max(hours, dawn + tranzitionHours + 0.5f) : hours;
                dayLight?.SetIntensity((time - dawn) / (sunset - 0.5f * dawn));
                break;
            case DayPhase.Sunset:
                var evening = Math.Clamp((hours - sunset) / tranzitionHours + 1, 0, 1);
                dayLight?.SetLightIntensity(float.Lerp(_lightAtSunset, NightLight, evening));
                break;
            case DayPhase.Night:
                dayLight?.SetLightIntensity(NightLight);
                break;
        }
    }
}
