namespace Fenholt.Meta;

/// <summary>Gives back health to the hero and to all who follow him.</summary>
public sealed class HealSquad : ItemFunction
{
    public float amount;

    public override bool IsOfUse(PlayerChangeHandler handler) => Eaters(handler).Any(static eater => eater.Health < eater.MaxHealth);

    public override void Function(PlayerChangeHandler handler)
    {
        foreach (var eater in Eaters(handler)) eater.Heal(amount);
    }

    /// <summary>What is eaten is eaten.</summary>
    public override void UndoFunction(PlayerChangeHandler handler) { }

    static IEnumerable<BaseEntity> Eaters(PlayerChangeHandler handler) =>
        handler.player is not { } hero ? [] : [hero, .. hero.recruitSystem.FrontRecruits.Concat(hero.recruitSystem.BackRecruits).OfType<UnitObject>()];
}
