namespace Fenholt.Practice;

/// <summary>Puts out the lantern below it in the morning and by day, in case one of the events was missed.</summary>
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
