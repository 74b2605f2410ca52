namespace Fenholt.Engine;

/// <summary>Code that runs with a state of an animator. Each animator has its own instance.</summary>
public abstract class AnimatorBehaviour
{
    public virtual void OnEnter(Animator animator, AnimatorStateInfo state) { }
    public virtual void OnFrame(Animator animator, AnimatorStateInfo state) { }
    public virtual void OnExit(Animator animator, AnimatorStateInfo state) { }
}

/// <summary>How far a layer's state has played.</summary>
/// <param name="Length">Seconds per cycle at the current speed.</param>
/// <param name="NormalizedTime">Cycles since the state began: 2.5 is the middle of the third.</param>
public readonly record struct AnimatorStateInfo(string Name, float Length, double NormalizedTime);
