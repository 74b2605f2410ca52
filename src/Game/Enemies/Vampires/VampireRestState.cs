namespace Fenholt.Enemies;

public sealed class VampireRestState : RestAfterBlow
{
    public VampireStateLinks stateLinks = null!;

    protected override MeleeAttack Weapon => stateLinks.meleeAttack;
    protected override State Next => stateLinks.Next;
}
