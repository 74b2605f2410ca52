namespace Fenholt.Units;

/// <summary>What a unit's animator can play while there is nothing to do.</summary>
public interface IIdleAnimations
{
    /// <summary>The clip itself tells when it is enough.</summary>
    void PlayRandomIdleAnimation();
}

/// <summary>Whiles the time away once, and rests again.</summary>
public abstract class IdleAnimationState : State
{
    public State idleState = null!;
    public IIdleAnimations animationController = null!;

    public override void Init(IReadOnlyList<object?>? arguments) { }

    public override State? RunCurrentState()
    {
        animationController.PlayRandomIdleAnimation();
        return idleState;
    }
}
