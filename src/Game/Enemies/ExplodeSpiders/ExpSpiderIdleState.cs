/*
 * Hands over to walkState on its first run, without any wait.
 */
namespace Fenholt.Enemies;

public sealed class ExpSpiderIdleState : State
{
    public required ExpSpiderWalkState walkState;

    public override State? RunCurrentState() => walkState;
}
