/*
 * Starts the attack animation on entry, turns towards the target and then waits until the timer
 * reaches the attack interval plus a random offset.
 */
namespace Fenholt.Enemies;

/// <summary>An attack and the pause after it, which varies in length.</summary>
public sealed class ZombieAttackState : EnemyStrike
{
    public required ZombieSpotState spotState;
    public float intervalOffset;

    readonly Timer _timer = new();
    float _randomInterval;

    public override void RunOnStart()
    {
        anim.Attack();
        spotState.CalculateDirection();
        _timer.Start();
        // Drawn anew for each attack: an offset of 0.5 turns an interval of 2 into 1.5 to 2.5.
        _randomInterval = World.Random.Range(-intervalOffset, intervalOffset);
    }

    public override State? RunCurrentState()
    {
        _timer.Evaluate(World.Time.Delta);
        if (_timer.ElapsedTime < Attack.AttackInterval + _randomInterval) return this;
        _timer.Stop();
        return spotState;
    }
}
