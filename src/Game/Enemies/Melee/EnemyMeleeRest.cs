namespace Fenholt.Enemies;

public class EnemyMeleeRest : State
{
    public EnemyMeleeAttack attackState = null!;
    public EnemyMeleeIdle idleState = null!;
    public LightWeightSpotRange spot = null!;
    public float restTime;

    readonly Timer _restTimer = new();

    public float RestTime => restTime;

    public override void RunOnStart()
    {
        restTime = attackState.Attack.AttackInterval;
        _restTimer.Restart();
    }

    public override State? RunCurrentState()
    {
        _restTimer.Evaluate(World.Time.Delta);
        if (_restTimer.ElapsedTime < restTime) return this;
        return spot.CollidedWithObstacle ? attackState : idleState;
    }
}
