namespace Fenholt.Practice;

/// <summary>A question mark over a confused character.</summary>
public sealed class QuestionMarkAnimatorController : Component
{
    public void Appear() => Require<Animator>().SetTrigger("Appear");
}

/// <summary>An animation that lasts until it is ended.</summary>
public sealed class Emotion : Component
{
    public required Animator anim;
    public required string parameterName;

    public void StartEmotion() => anim.SetBool(parameterName, true);
    public void FinishEmotion() => anim.SetBool(parameterName, false);
}

/// <summary>Controls several animators.</summary>
public sealed class MultiAnimatorController : Component
{
    public Animator[] animators = [];

    public void PlayAnimation(int animatorNum, string animationName) => animators[animatorNum].Play(animationName);
}

/// <summary>Sets the weight of an animator's layer at the start.</summary>
public sealed class SetLayerWeight : Component
{
    public required string layerName;
    public float weight = 1;

    protected override void OnCreated()
    {
        var animator = Require<Animator>();
        animator.SetLayerWeight(animator.LayerIndex(layerName), weight);
    }
}

/// <summary>Sets the speed of an animator.</summary>
public sealed class AnimationSpeedSetter : Component
{
    public float _animationSpeed = 1;

    protected override void OnEnabled() => Require<Animator>().Speed = _animationSpeed;
}

/// <summary>Always faces away from another object.</summary>
public sealed class CharSpriteSwap : Component
{
    public required Transform playerTransform;

    protected override void OnFrame()
    {
        if (Transform.LocalScale.IsSameAs(playerTransform.LocalScale)) Transform.LocalScale = new(-playerTransform.LocalScale.X, 1, 1);
    }
}
