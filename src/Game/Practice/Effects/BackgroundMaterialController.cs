namespace Fenholt.Practice;

/// <summary>Tints a background over what is left of the day or of the sunset.</summary>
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

    /// <param name="targetColor">Reached when the phase ends; in other phases than these two, at once.</param>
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

    /// <summary>A level that begins in the middle of a phase begins with the colour that belongs there.</summary>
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
