using Fenholt.Enemies;

namespace Fenholt.Characters.Enemies.Melee.SpiderMother;

public class SpiderMotherAnimationController : EnemyMeleeAnimationController
{
    public string birth = "Birth";

    public virtual void Birth() => Animator.SetTrigger(birth);
}
