namespace Fenholt.Practice;

/// <summary>Pops up over a character that does not understand.</summary>
public sealed class QuestionMarkAnimatorController : Component
{
    public void Appear() => Require<Animator>().SetTrigger("Appear");
}

/// <summary>A mood that lasts until somebody ends it.</summary>
public sealed class Emotion : Component
{
    public required Animator anim;
    public required string parameterName;

    public void StartEmotion() => anim.SetBool(parameterName, true);
    public void FinishEmotion() => anim.SetBool(parameterName, false);
}

/// <summary>One hand on several puppets.</summary>
public sealed class MultiAnimatorController : Component
{
    public Animator[] animators = [];

    public void PlayAnimation(int animatorNum, string animationName) => animators[animatorNum].Play(animationName);
}

/// <summary>How much of a layer is seen from the beginning.</summary>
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

/// <summary>The pace of all that an animator plays.</summary>
public sealed class AnimationSpeedSetter : Component
{
    public float _animationSpeed = 1;

    protected override void OnEnabled() => Require<Animator>().Speed = _animationSpeed;
}

/// <summary>Looks to the other side than somebody else.</summary>
public sealed class CharSpriteSwap : Component
{
    public required Transform playerTransform;

    protected override void OnFrame()
    {
        if (Transform.LocalScale.IsSameAs(playerTransform.LocalScale)) Transform.LocalScale = new(-playerTransform.LocalScale.X, 1, 1);
    }
}
