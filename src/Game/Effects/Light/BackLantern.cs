namespace Fenholt.Effects;

/// <summary>The lantern on a pig's back. It is put out in the morning.</summary>
public sealed class BackLantern : Component
{
    protected override void OnEnabled() => DayNightCycle.onMorning += HideLantern;
    protected override void OnDisabled() => DayNightCycle.onMorning -= HideLantern;

    public void ShowLantern() => Object.SetActive(true);
    public void HideLantern() => Object.SetActive(false);
}
