using Fenholt.Level;

namespace Fenholt.Characters.Enemies.Melee.SpiderMother.AI;

/// <summary>The young come when her clip says so.</summary>
public sealed class SpiderMotherBirthState : State
{
    public SpiderMotherAnimationController _animator = null!;
    public SpiderMotherIdleState idleState = null!;
    public float _waitForBirthSeconds;

    readonly Level.Timer _waitForBirthTimer = new();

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
