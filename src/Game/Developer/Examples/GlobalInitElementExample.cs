namespace Fenholt.Developer;

/// <summary>The least that a module of a level needs to be set up in its turn.</summary>
public sealed class GlobalInitElementExample : Component, IOrderedInitializable
{
    public InitOrderByType initOrderByType = new(InitOrder.Other);

    public int initOrder => initOrderByType.order;

    [Inject]
    void Construct(GlobalInitSystems globalInit) => globalInit.order.AddToInitOrder(this);

    public void PerformInit(IReadOnlyDictionary<string, object?> initializeArgs) { }
}
