/*
 * Accepts a knock through IKnockable without effect, since KnockBack is empty, and rebinds its
 * animator after the base reset.
 */
namespace Fenholt.Enemies;

/// <summary>Cannot be knocked back.</summary>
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
