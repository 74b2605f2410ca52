namespace Fenholt.Buildings;

/// <summary>Animates a building in which units work.</summary>
public class ProdBaseAnimationController : Component
{
    /// <summary>One for each level.</summary>
    public Animator[] animators = [];

    public void Production(bool value) => Set("Production", value);

    protected void Set(string flag, bool value)
    {
        foreach (var animator in animators) animator.SetBool(flag, value);
    }
}
