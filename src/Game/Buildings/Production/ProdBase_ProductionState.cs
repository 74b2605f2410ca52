using Fenholt.Level;

namespace Fenholt.Buildings;

public sealed class ProdBase_ProductionState : State
{
    public ProductionBase prodBase = null!;
    public State idleState = null!;

    public override State? RunCurrentState()
    {
        if (!prodBase.CanWork) return idleState;
        prodBase.Produce();
        return this;
    }
}
