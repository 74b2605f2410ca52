namespace Fenholt.Enemies;

/// <summary>The young come when her clip says so.</summary>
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
        return _waitForBirthTimer.ElapsedTime < _waitForBirthSeconds ? this : idleState;
    }
}
