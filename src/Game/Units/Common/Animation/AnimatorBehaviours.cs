namespace Fenholt.Units;

/// <summary>Has several looks of its own, one shown at a time.</summary>
public interface IAnimateModelChangeable
{
    void ChangeModel(int num);
}

/// <summary>Leaves a chance from 0 to 1 behind, by which the table can choose what follows.</summary>
public class AnimationProbabilityBehaviour(string floatParameter) : AnimatorBehaviour
{
    public override void OnEnter(Animator animator, AnimatorStateInfo state) => Set(animator, 0);
    public override void OnExit(Animator animator, AnimatorStateInfo state) => Set(animator, animator.World.Random.Value);

    void Set(Animator animator, float value)
    {
        if (AnimatorUtilities.TryGetAnimatorParam(animator, floatParameter, out var hash)) animator.SetFloat(hash, value);
    }
}

/// <summary>Straightens an archer up when he has shot.</summary>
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
