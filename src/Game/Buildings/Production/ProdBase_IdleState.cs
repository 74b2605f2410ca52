/*
 * Keeps production mode off until the building can work, and turns it on when the state is left.
 */
namespace Fenholt.Buildings;

/// <summary>Waits for a worker.</summary>
public class ProdBase_IdleState : State
{
    public required ProductionBase prodBase;
    public State productionState = null!;

    public override State? RunCurrentState() => prodBase.CanWork ? productionState : this;
    public override void RunOnStart() => prodBase.SwitchProductionMode(false);
    public override void RunOnExit() => prodBase.SwitchProductionMode(true);
}
