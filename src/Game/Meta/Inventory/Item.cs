using Fenholt.Data;

namespace Fenholt.Meta;

/// <summary>A kind of thing that heroes own; the user's record of the same id counts how many.</summary>
public class Item
{
    public required string itemID { get; init; }

    /// <summary>The picture that slots show.</summary>
    public string image { get; init; } = "";
    public ItemInfoAccessor? itemData { get; set; }

    /// <summary>-1 while no record is bound.</summary>
    public int Count => itemData?.count ?? -1;

    public virtual void ChangeCount(int value)
    {
        if (itemData is { } record) record.count = Math.Max(record.count + value, 0);
    }
}

/// <summary>Used up, one at a time; whoever makes something of it listens.</summary>
public sealed class ExpendableItem : Item
{
    public event Action? onUse;

    public void UseExpendable() => onUse?.Invoke();
}
