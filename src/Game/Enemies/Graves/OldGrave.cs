namespace Fenholt.Enemies;

/// <summary>On the late days a grave is there from the morning on. Whoever does not clear it meets at night what it has become.</summary>
public sealed class OldGrave : Component, IOrderedInitializable
{
    public required Template grave;

    /// <summary>Counted from 1.</summary>
    public int fromDay;

    Container _container = null!;
    DayNightCycle _dayCycle = null!;
    DayMemory _memory = null!;
    DamageableObject? _stone;
    bool _wasCleared;

    /// <summary>The day's number comes first. And whoever comes back finds it at once, for the elder may have asked for it.</summary>
    public InitOrder initOrder => InitOrder.Other;

    [Inject]
    void Construct(Container container, DayNightCycle dayCycle, DayMemory memory, GlobalInitSystems start)
    {
        (_container, _dayCycle, _memory) = (container, dayCycle, memory);
        start.order.AddToInitOrder(this);
    }

    protected override void OnCreated() => _wasCleared = _memory.IsTaken(Object, () => _wasCleared || _stone is { Health: <= 0 });

    public void PerformInit(LevelStart start)
    {
        if (!_wasCleared && _dayCycle.dayTime.D + 1 >= fromDay) _stone = _container.Create(grave, Position).Require<DamageableObject>();
    }
}
