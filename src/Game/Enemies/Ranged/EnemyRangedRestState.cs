namespace Fenholt.Enemies;

public abstract class EnemyRangedRestState : State
{
    public EnemyRangedIdleState idleState = null!;

    protected CoroutineTimer? _restTimer;

    public override void RunOnStart() => _restTimer?.Restart();

    public override State? RunCurrentState() => _restTimer is { TimeOver: false } ? this : idleState;
}
