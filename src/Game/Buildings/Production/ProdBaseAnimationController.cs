namespace Fenholt.Buildings;

/// <summary>Lets a building move as if somebody worked in it.</summary>
public sealed class ProdBaseAnimationController : Component
{
    /// <summary>One for each level.</summary>
    public Animator[] animators = [];

    public void Production(bool value)
    {
        foreach (var animator in animators) animator.SetBool("Production", value);
    }
}
