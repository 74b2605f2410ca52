namespace Fenholt.Meta;

/// <summary>Used up, one at a time; whoever makes something of it listens.</summary>
public sealed class ExpendableItem : Item
{
    public ExpendableItem() => itemType = SlotType.Expendable;

    /// <summary>The name of the key that uses it wherever the hero carries it; none: only that of its place does.</summary>
    public Phrase? key { get; init; }

    /// <summary>What the hero hears when it would only be wasted, and is kept.</summary>
    public Phrase inVain { get; init; } = "";

    public event Action? onUse;

    public void UseExpendable() => onUse?.Invoke();
}
