namespace Fenholt.Meta;

/// <summary>Restores some of the hero's health.</summary>
public sealed class HealHero : ItemFunction
{
    public float amount;

    public override bool IsOfUse(PlayerChangeHandler handler) => handler.player is { } hero && hero.Health < hero.MaxHealth;
    public override void Function(PlayerChangeHandler handler) => handler.player?.Heal(amount);

    /// <summary>Does nothing, because a used potion cannot be taken back.</summary>
    public override void UndoFunction(PlayerChangeHandler handler) { }
}
