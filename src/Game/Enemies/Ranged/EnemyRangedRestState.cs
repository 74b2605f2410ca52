namespace Fenholt.Enemies;

public abstract class EnemyRangedRestState : State
{
    public EnemyRangedIdleState idleState = null!;

    readonly Timer _restTimer = new();

    protected abstract float RestTime { get; }

    public override void RunOnStart() => _restTimer.Restart();

    public override State? RunCurrentState()
    {
        _restTimer.Evaluate(World.Time.Delta);
        return _restTimer.ElapsedTime < RestTime ? this : idleState;
    }
}
