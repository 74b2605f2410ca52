namespace Fenholt.Enemies;

/// <summary>On the late days a grave is there from the morning on. Whoever does not clear it meets at night what it has become.</summary>
public sealed class OldGrave : Component
{
    public required Template grave;

    /// <summary>Counted from 1.</summary>
    public int fromDay;

    Container _container = null!;
    DayNightCycle _dayCycle = null!;
    DayMemory _memory = null!;
    DamageableObject? _stone;
    bool _wasCleared;

    [Inject]
    void Construct(Container container, DayNightCycle dayCycle, DayMemory memory) => (_container, _dayCycle, _memory) = (container, dayCycle, memory);

    protected override void OnCreated() => _wasCleared = _memory.IsTaken(Object, () => _wasCleared || _stone is { Health: <= 0 });
    protected override void OnEnabled() => DayNightCycle.onDay += Stand;
    protected override void OnDisabled() => DayNightCycle.onDay -= Stand;

    void Stand()
    {
        DayNightCycle.onDay -= Stand;
        if (!_wasCleared && _dayCycle.dayTime.D + 1 >= fromDay) _stone = _container.Create(grave, Position).Require<DamageableObject>();
    }
}
