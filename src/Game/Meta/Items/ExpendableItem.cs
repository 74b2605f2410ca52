namespace Fenholt.Meta;

/// <summary>A supply that is used up, one at a time. Listeners to onUse carry out its effect.</summary>
public sealed class ExpendableItem : Item
{
    public ExpendableItem() => itemType = SlotType.Expendable;

    /// <summary>The name of the key that uses it independent of its slot. Null: only the key of its slot uses it.</summary>
    public Phrase? key { get; init; }

    /// <summary>Shown when the item would have no effect and is therefore not used up.</summary>
    public Phrase inVain { get; init; } = "";

    public event Action? onUse;

    public void UseExpendable() => onUse?.Invoke();
}
