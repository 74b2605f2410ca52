namespace Fenholt.Enemies;

/// <summary>On the late days a grave is there from the morning on. Whoever does not clear it meets at night what it has become.</summary>
public sealed class OldGrave : Component
{
    public required Template grave;

    /// <summary>Counted from 1.</summary>
    public int fromDay;

    Container _container = null!;
    DayNightCycle _dayCycle = null!;

    [Inject]
    void Construct(Container container, DayNightCycle dayCycle) => (_container, _dayCycle) = (container, dayCycle);

    protected override void OnEnabled() => DayNightCycle.onDay += Stand;
    protected override void OnDisabled() => DayNightCycle.onDay -= Stand;

    void Stand()
    {
        DayNightCycle.onDay -= Stand;
        if (_dayCycle.dayTime.D + 1 >= fromDay) _container.Create(grave, Position);
    }
}
