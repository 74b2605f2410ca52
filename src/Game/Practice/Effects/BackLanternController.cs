namespace Fenholt.Practice;

/// <summary>Has the lantern below it put out by day too, should the morning have missed it.</summary>
public sealed class BackLanternController : Component
{
    BackLantern _lantern = null!;

    protected override void OnCreated() => _lantern = Object.GetBelow<BackLantern>(includeInactive: true)!;

    protected override void OnEnabled()
    {
        DayNightCycle.onMorning += _lantern.HideLantern;
        DayNightCycle.onDay += _lantern.HideLantern;
    }

    protected override void OnDisabled()
    {
        DayNightCycle.onMorning -= _lantern.HideLantern;
        DayNightCycle.onDay -= _lantern.HideLantern;
    }
}
