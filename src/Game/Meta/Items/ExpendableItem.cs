namespace Fenholt.Meta;

/// <summary>Used up, one at a time; whoever makes something of it listens.</summary>
public sealed class ExpendableItem : Item
{
    public ExpendableItem() => itemType = SlotType.Expendable;

    public event Action? onUse;

    public void UseExpendable() => onUse?.Invoke();
}
