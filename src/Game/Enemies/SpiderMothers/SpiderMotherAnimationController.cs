/*
 * Adds a birth trigger to the animator parameters of melee enemies.
 */
namespace Fenholt.Enemies;

public class SpiderMotherAnimationController : EnemyMeleeAnimationController
{
    public string birth = "Birth";

    public virtual void Birth() => Animator.SetTrigger(birth);
}
