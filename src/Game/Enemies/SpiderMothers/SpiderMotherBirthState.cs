/*
 * Restarts its timer and triggers the clip on entry, then stays current until the waiting time has
 * passed and hands over to idle.
 */
namespace Fenholt.Enemies;

/// <summary>Plays the birth clip. One of its events creates the young spiders.</summary>
public sealed class SpiderMotherBirthState : State
{
    public required SpiderMotherAnimationController _animator;
    public SpiderMotherIdleState idleState = null!;
    public float _waitForBirthSeconds;

    readonly Timer _waitForBirthTimer = new();

    public override void RunOnStart()
    {
        _waitForBirthTimer.Restart();
        _animator.Birth();
    }

    public override State? RunCurrentState()
    {
        _waitForBirthTimer.Evaluate(World.Time.Delta);
        // With a waiting time of 0, the first run already leaves.
        return _waitForBirthTimer.ElapsedTime < _waitForBirthSeconds ? this : idleState;
    }
}
