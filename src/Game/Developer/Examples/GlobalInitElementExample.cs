namespace Fenholt.Developer;

/// <summary>The minimum that a module needs to take part in the ordered start of a level.</summary>
public sealed class GlobalInitElementExample : Component, IOrderedInitializable
{
    public InitOrder initOrder => InitOrder.Other;

    [Inject]
    void Construct(GlobalInitSystems globalInit) => globalInit.order.AddToInitOrder(this);

    public void PerformInit(LevelStart start) { }
}
