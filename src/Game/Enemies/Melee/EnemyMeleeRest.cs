namespace Fenholt.Enemies;

public class EnemyMeleeRest : State
{
    public EnemyMeleeAttack attackState = null!;
    public EnemyMeleeIdle idleState = null!;
    public LightWeightSpotRange spot = null!;

    readonly Timer _restTimer = new();

    public float RestTime { get; private set; }

    public override void RunOnStart()
    {
        RestTime = attackState.Attack.AttackInterval;
        _restTimer.Restart();
    }

    public override State? RunCurrentState()
    {
        _restTimer.Evaluate(World.Time.Delta);
        if (_restTimer.ElapsedTime < RestTime) return this;
        return spot.CollidedWithObstacle ? attackState : idleState;
    }
}
