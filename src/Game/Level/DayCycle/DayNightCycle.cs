namespace Fenholt.Level;

public sealed class DayNightCycle : Component
{
    public static event Action? onMorning;
    public static event Action? onDay;
    public static event Action? onSunset;
    public static event Action? onNight;
    public static event Action? OnPhaseChanged;

    public float tick = 1;

    public DayPhase CurrentPhase { get; private set; }
    public float SunIntencity { get; private set; }
    public float SunInnerRadius { get; private set; }

    public float GetSunAngle() => 0;

    public void Enter(DayPhase phase)
    {
        CurrentPhase = phase;
        (phase switch { DayPhase.Morning => onMorning, DayPhase.Day => onDay, DayPhase.Sunset => onSunset, _ => onNight })?.Invoke();
        OnPhaseChanged?.Invoke();
    }
}
