namespace Fenholt.Units;

/// <summary>A figure with several models, of which one is shown.</summary>
public interface IAnimateModelChangeable
{
    void ChangeModel(int num);
}

/// <summary>Sets a random number from 0 to 1 at the end of a state. Transitions can choose the next state by it.</summary>
public class AnimationProbabilityBehaviour(string floatParameter) : AnimatorBehaviour
{
    public override void OnEnter(Animator animator, AnimatorStateInfo state) => Set(animator, 0);
    public override void OnExit(Animator animator, AnimatorStateInfo state) => Set(animator, animator.World.Random.Value);

    void Set(Animator animator, float value)
    {
        if (AnimatorUtilities.TryGetAnimatorParam(animator, floatParameter, out var hash)) animator.SetFloat(hash, value);
    }
}

/// <summary>Straightens an archer up after a shot.</summary>
public sealed class ArcherLeaning : AnimatorBehaviour
{
    public override void OnExit(Animator animator, AnimatorStateInfo state) => animator.Get<Leaning>()?.LeanToDefault();
}

/// <summary>Changes the figure's look at the beginning or the end of a state.</summary>
public sealed class ChangeAnimateModel(int modelNumber, bool onEnter = false, bool onExit = false) : AnimatorBehaviour
{
    public override void OnEnter(Animator animator, AnimatorStateInfo state)
    {
        if (onEnter) Change(animator);
    }

    public override void OnExit(Animator animator, AnimatorStateInfo state)
    {
        if (onExit) Change(animator);
    }

    void Change(Animator animator) => animator.Get<IAnimateModelChangeable>()?.ChangeModel(modelNumber);
}

/// <summary>Gives the figure one of its looks as soon as the state begins.</summary>
public sealed class ChangeLook(string category, string label) : AnimatorBehaviour
{
    public override void OnEnter(Animator animator, AnimatorStateInfo state) => animator.Get<Rig>()?.SetLook(category, label);
}
