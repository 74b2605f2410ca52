using Fenholt.Enemies;

namespace Fenholt.Characters.Enemies.Melee.Vampires;

public class VampireAnimationController : EnemyMeleeAnimationController
{
    public void DieOfMonk() => Animator.SetTrigger("DieOfMonk");
    public void DieOfPlayer() => Animator.SetTrigger("DieOfPlayer");
}
