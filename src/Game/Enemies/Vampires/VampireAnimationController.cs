using Fenholt.Enemies;

namespace Fenholt.Characters.Enemies.Melee.Vampires;

public class VampireAnimationController : EnemyMeleeAnimationController
{
    public void DieOfPlayer() => Animator.SetTrigger("DieOfPlayer");
}
