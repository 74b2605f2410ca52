namespace Fenholt.Enemies;

/// <summary>So heavy that no blow moves it.</summary>
public class Juggernaut : Enemy, IKnockable
{
    public required JuggernautAnimationController juggernautAnimator;

    public virtual void KnockBack(float force, Vector3 dir) { }

    protected override void ResetToDefault()
    {
        base.ResetToDefault();
        juggernautAnimator.ResetAnimator();
    }
}
