/*
 * Hands a configured tick to the day-night cycle as text at each click.
 */
using System.Globalization;

namespace Fenholt.Developer;

public sealed class SetDayNightCycleTickCheat : CheatWithButton
{
    public double _tick;

    DayNightCycle _dayNightCycle = null!;

    public override ButtonInfo ButtonInfo => Info("Set Normal time speed");

    [Inject]
    void Construct(DayNightCycle dayNightCycle) => _dayNightCycle = dayNightCycle;

    /// <summary>
    /// The invariant culture keeps the decimal point, so 0.5 is sent as "0.5" whatever the device's
    /// language.
    /// </summary>
    protected override void OnButtonClicked() => _dayNightCycle.SetTick(_tick.ToString(CultureInfo.InvariantCulture));
}
