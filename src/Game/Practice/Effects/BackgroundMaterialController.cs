namespace Fenholt.Practice;

/// <summary>Changes the tint of a background gradually until the day or the sunset ends.</summary>
public sealed class BackgroundMaterialController : Component
{
    public required Material backgroundMaterial;

    Routine? _transitionRoutine;
    Color _initialColor;
    bool _isInitialized;
    DayNightCycle _cycle = null!;

    [Inject]
    void Construct(DayNightCycle cycle) => _cycle = cycle;

    protected override void OnCreated() => _initialColor = backgroundMaterial.Color;

    public void SetMaterialColor(Color color) => backgroundMaterial.Color = _initialColor = color;

    /// <param name="targetColor">Reached at the end of the phase. In phases other than day and sunset it applies at once.</param>
    public void ChangeMaterialColor(Color targetColor)
    {
        _transitionRoutine?.Stop();
        _transitionRoutine = StartRoutine(Change(targetColor));
    }

    public void ChangeMaterialColorFromDayToSunset(Color targetColor) => ChangeMaterialColor(targetColor);
    public void ChangeMaterialColorFromSunsetToNight(Color targetColor) => ChangeMaterialColor(targetColor);

    /// <summary>In real seconds.</summary>
    public float GetDurationByDayPhase() => _cycle.CurrentPhase switch
    {
        DayPhase.Sunset => Hour * _cycle.tranzitionHours - SinceSunset,
        DayPhase.Day => Hour * SunsetStart - SinceMidnight,
        _ => 0,
    };

    /// <summary>Sets the colour that belongs to the current time when a level starts in the middle of a phase.</summary>
    public void SetMaterialColorPassedTime(Color targetColor, float duration)
    {
        _isInitialized = true;
        var passed = _cycle.CurrentPhase switch { DayPhase.Day => SinceMidnight, DayPhase.Sunset => SinceSunset, _ => 0 };
        if (passed > 0) backgroundMaterial.Color = Color.Lerp(_initialColor, targetColor, duration > 0 ? passed / duration : 1);
        _initialColor = backgroundMaterial.Color;
    }

    float Hour => _cycle.GetHourDuration(withoutTick: true);
    float SunsetStart => _cycle.timeOfSunset.H - _cycle.tranzitionHours;
    float SinceMidnight => Hour * _cycle.dayTime.ToHours(ignoreDays: true);
    float SinceSunset => SinceMidnight - Hour * SunsetStart;

    IEnumerator<Wait> Change(Color targetColor)
    {
        var duration = GetDurationByDayPhase();
        if (!_isInitialized) SetMaterialColorPassedTime(targetColor, duration);
        for (var elapsed = 0f; elapsed < duration; elapsed += World.Time.Delta * _cycle.CurrentTick)
        {
            backgroundMaterial.Color = Color.Lerp(_initialColor, targetColor, elapsed / duration);
            yield return Wait.NextFrame;
        }
        SetMaterialColor(targetColor);
        _transitionRoutine = null;
    }
}
