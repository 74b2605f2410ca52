namespace Fenholt.Meta;

/// <summary>Gives the hero back some of his health.</summary>
public sealed class HealHero : ItemFunction
{
    public float amount;

    public override bool IsOfUse(PlayerChangeHandler handler) => handler.player is { } hero && hero.Health < hero.MaxHealth;
    public override void Function(PlayerChangeHandler handler) => handler.player?.Heal(amount);

    /// <summary>What is drunk is drunk.</summary>
    public override void UndoFunction(PlayerChangeHandler handler) { }
}
