namespace Fenholt.Meta;

/// <summary>Heals the hero and his squad.</summary>
public sealed class HealSquad : ItemFunction
{
    public float amount;

    public override bool IsOfUse(PlayerChangeHandler handler) => Eaters(handler).Any(static eater => eater.Health < eater.MaxHealth);

    public override void Function(PlayerChangeHandler handler)
    {
        foreach (var eater in Eaters(handler)) eater.Heal(amount);
    }

    /// <summary>Does nothing, because eaten food cannot be taken back.</summary>
    public override void UndoFunction(PlayerChangeHandler handler) { }

    static IEnumerable<BaseEntity> Eaters(PlayerChangeHandler handler) =>
        handler.player is not { } hero ? [] : [hero, .. hero.recruitSystem.FrontRecruits.Concat(hero.recruitSystem.BackRecruits).OfType<UnitObject>()];
}
