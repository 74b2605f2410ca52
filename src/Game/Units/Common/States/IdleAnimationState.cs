namespace Fenholt.Units;

/// <summary>Animations for a unit that has nothing to do.</summary>
public interface IIdleAnimations
{
    /// <summary>The clip itself ends the animation.</summary>
    void PlayRandomIdleAnimation();
}

/// <summary>Plays one idle animation and returns to rest.</summary>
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
