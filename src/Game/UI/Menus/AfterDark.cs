namespace Fenholt.UI;

/// <summary>A text that is true only after dark.</summary>
public sealed class AfterDark : Component
{
    DayNightCycle _day = null!;

    [Inject]
    void Construct(DayNightCycle day) => _day = day;

    protected override void OnEnabled() => Require<Label>().Enabled = _day.IsNightfall;
}
