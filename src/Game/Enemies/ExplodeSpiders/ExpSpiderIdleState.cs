namespace Fenholt.Enemies;

public sealed class ExpSpiderIdleState : State
{
    public ExpSpiderWalkState walkState = null!;

    public override State? RunCurrentState() => walkState;
}
