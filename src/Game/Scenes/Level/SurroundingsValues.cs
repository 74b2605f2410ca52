namespace Fenholt.Scenes;

/// <summary>Values for tuning the light of the day, and the paths of sun and moon.</summary>
static class SurroundingsValues
{
    static readonly Color s_noRim = Color.Clear;
    static readonly Color s_moonShine = Color.Hex("#8fb4e8").WithAlpha(0.65f), s_noMoonShine = s_moonShine.WithAlpha(0);

    static readonly LightOfHour s_morning = new(
        Light: new(1.04f, 0.94f, 0.90f), Haze: Color.Hex("#e6bfe0"), Rim: s_noRim,
        SunShine: Color.Hex("#fff0c0").WithAlpha(0.9f), MoonShine: s_noMoonShine, Clouds: 1, Vignette: 0.16f);
    static readonly LightOfHour s_day = new(
        Light: new(1.06f, 1.02f, 0.96f), Haze: Color.Hex("#cfe8ea"), Rim: s_noRim,
        SunShine: Color.Hex("#fff4d2").WithAlpha(0.8f), MoonShine: s_noMoonShine, Clouds: 1, Vignette: 0.16f);
    static readonly LightOfHour s_sunset = new(
        Light: new(1.06f, 0.78f, 0.70f), Haze: Color.Hex("#d9687c"), Rim: Color.Hex("#ffd08a"),
        SunShine: Color.Hex("#ffb45a").WithAlpha(0.9f), MoonShine: s_noMoonShine, Clouds: 0.9f, Vignette: 0.24f);
    static readonly LightOfHour s_dusk = new(
        Light: new(0.72f, 0.57f, 0.72f), Haze: Color.Hex("#8f5f94"), Rim: Color.Hex("#ffb49a"),
        SunShine: Color.Hex("#ff8260").WithAlpha(1), MoonShine: s_noMoonShine, Clouds: 0.7f, Vignette: 0.36f);
    static readonly LightOfHour s_night = new(
        Light: new(0.36f, 0.44f, 0.74f), Haze: Color.Hex("#4f72a8"), Rim: Color.Hex("#a8c8ff"),
        SunShine: Color.Hex("#7a3a80").WithAlpha(0), MoonShine: s_moonShine, Clouds: 0.45f, Vignette: 0.5f, Moonlight: 0.85f);

    /// <summary>Has a bright rim, so that dark figures stand out from the dark background.</summary>
    public static readonly LightOfHour BloodMoonLight = new(
        Light: new(0.62f, 0.32f, 0.42f), Haze: Color.Hex("#8c2c3c"), Rim: Color.Hex("#ffc2a4"),
        SunShine: Color.Clear, MoonShine: Color.Hex("#d83c38").WithAlpha(0.6f), Clouds: 0.45f, Vignette: 0.5f, Moonlight: 0.85f);

    /// <summary>Multiplied with the light and the haze of the hour.</summary>
    public static readonly Color LightOverGraves = new(0.74f, 0.79f, 0.9f), HazeOverGraves = new(0.8f, 0.84f, 0.92f);

    /// <summary>Match the pictures of the sky, which start to change at three in the afternoon.</summary>
    public static readonly (float Hour, LightOfHour Look)[] Hours =
    [
        (0, s_night), (4.5f, s_night), (5.5f, s_morning), (6.5f, s_morning), (8.5f, s_day),
        (14.8f, s_day), (15.7f, s_sunset), (16.1f, s_sunset), (16.8f, s_dusk), (17.8f, s_night),
    ];

    /// <summary>The keys are fractions of a day.</summary>
    public static Gradient LightColor
    {
        get
        {
            var colors = new Gradient();
            foreach (var (hour, look) in Hours) colors.Add((hour / 24, look.Light));
            return colors;
        }
    }

    /// <summary>Brightness from dawn to sunset. Shadows depend on it.</summary>
    public static readonly Curve Brightness = new() { (0, 0.7), (0.3, 1), (0.8, 1), (1, 0.8) };

    public const float FogBeyondWalls = 7;

    /// <summary>Relative to the ground in the middle of the screen. The screen ends 16.8 units to the side and 15 units above that point.</summary>
    public static readonly BezierPath SunPath = BezierPath.Arch(new(-12.5f, 4, 0), new(3.5f, 13, 0), new(11.5f, 3.5f, 0));
    public static readonly BezierPath MoonPath = BezierPath.Arch(new(14, 4, 0), new(8.5f, 12.8f, 0), new(1, 4, 0));
}
