namespace Fenholt.Enemies;

public sealed class VampireRestState : EnemyRest
{
    public VampireStateLinks stateLinks = null!;

    protected override float Pause => stateLinks.meleeAttack.AttackInterval;
    protected override State Next => stateLinks.Next;
}
