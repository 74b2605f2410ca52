namespace Fenholt.Developer;

/// <summary>The least that a module of a level needs to be set up in its turn.</summary>
public sealed class GlobalInitElementExample : Component, IOrderedInitializable
{
    public InitOrder initOrder => InitOrder.Other;

    [Inject]
    void Construct(GlobalInitSystems globalInit) => globalInit.order.AddToInitOrder(this);

    public void PerformInit(LevelStart start) { }
}
