/*
 * Passes the day cycle's static events on to scene events of this component, but only while it is
 * enabled.
 */
namespace Fenholt.Level;

/// <summary>Raises scene events when the time of day changes.</summary>
public sealed class TimedAction : Component
{
    public readonly SceneEvent OnMorning = [];
    public readonly SceneEvent OnDay = [];
    public readonly SceneEvent OnDusk = [];
    public readonly SceneEvent OnNight = [];

    protected override void OnEnabled()
    {
        DayNightCycle.onMorning += OnMorning.Invoke;
        DayNightCycle.onDay += OnDay.Invoke;
        DayNightCycle.onSunset += OnDusk.Invoke;
        DayNightCycle.onNight += OnNight.Invoke;
    }

    protected override void OnDisabled()
    {
        // Delegates are equal when target and method match, so this removes what OnEnabled added;
        // otherwise the static event would go on calling a disabled component.
        DayNightCycle.onMorning -= OnMorning.Invoke;
        DayNightCycle.onDay -= OnDay.Invoke;
        DayNightCycle.onSunset -= OnDusk.Invoke;
        DayNightCycle.onNight -= OnNight.Invoke;
    }
}
