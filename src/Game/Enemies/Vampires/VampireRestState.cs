/*
 * Pauses for the attack interval; the shared links then choose the next state.
 */
namespace Fenholt.Enemies;

public sealed class VampireRestState : EnemyRest
{
    public required VampireStateLinks stateLinks;

    protected override float Pause => stateLinks.meleeAttack.AttackInterval;
    protected override State Next => stateLinks.Next;
}
