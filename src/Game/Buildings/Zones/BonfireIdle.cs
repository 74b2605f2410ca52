namespace Fenholt.Buildings;

/// <summary>Waits until the fire may burn.</summary>
public sealed class BonfireIdle : State
{
    public BonfireActive activeState = null!;

    public override State? RunCurrentState() => activeState.MayBurn ? activeState : this;
}
