namespace Fenholt.Enemies;

/// <summary>On late days, this grave already exists in the morning. If the player does not destroy it, a stronger one replaces it at night.</summary>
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

    /// <summary>Runs after the day's number is known, but at the start of the level, because a quest may refer to the grave.</summary>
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
