namespace Fenholt.Practice;

/// <summary>A slot for one piece of gear, on the shelf or on the hero. On the shelf, a green cross marks gear that the hero wears.</summary>
public sealed class InventorySlot : Component
{
    public required Image image;

    /// <summary>Null for a slot on the hero.</summary>
    public SceneObject? greenCross;
    public InventorySlots? invSlots;
    public InventoryItem? item;
    public bool isUsed;
    public bool UseOnStart { get; set; }

    protected override void OnEnabled() => Show();

    /// <summary>Puts the gear on, or takes it off.</summary>
    public void UseItem()
    {
        if (item is null || invSlots is null) return;
        var puts = !isUsed;
        if (puts) invSlots.Use(item);
        else invSlots.UnUse(item);
        SetIsUsed(puts);
    }

    public void AddItem(InventoryItem added)
    {
        item = added;
        Show();
    }

    public void RemoveItem()
    {
        item = null;
        Show();
    }

    public void SetIsUsed(bool value)
    {
        isUsed = value;
        greenCross?.SetActive(value);
    }

    void Show()
    {
        image.Enabled = item is not null;
        if (item is not null) image.Picture = item.image;
    }
}
