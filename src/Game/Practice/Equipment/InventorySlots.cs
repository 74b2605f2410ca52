namespace Fenholt.Practice;

/// <summary>Equips the hero with one item of each type, and dresses his figure.</summary>
public sealed class InventorySlots : Component
{
    /// <summary>The label of the look without an item.</summary>
    const string EMPTY = "None";

    static readonly ItemType[] s_sockets = [ItemType.Weapon, ItemType.Helmet, ItemType.Body, ItemType.Arms];

    public required EquipSlots equipSlots;
    public required SpriteChanger spriteChanger;
    public InventorySlot[] slots = [];

    public void Use(InventoryItem item)
    {
        if (SocketOf(item) is not { } socket) return;
        UseItem(socket, item);
        Dress(item.itemType, item.ItemName);
    }

    public void UnUse(InventoryItem item)
    {
        if (SocketOf(item) is not { } socket) return;
        UnuseItem(socket);
        Dress(item.itemType, EMPTY);
    }

    /// <summary>Returns the previous item of this type to the shelf.</summary>
    public void UseItem(int socketNumber, InventoryItem item)
    {
        var socket = equipSlots.equipSlots[socketNumber];
        if (socket.item is { } other && other != item)
        {
            UnuseItem(socketNumber);
            Array.Find(slots, slot => slot.item == other)?.SetIsUsed(false);
        }
        item.Equip();
        socket.AddItem(item);
    }

    public void UnuseItem(int socketNumber)
    {
        var socket = equipSlots.equipSlots[socketNumber];
        if (socket.item is not { } item) return;
        item.UnEquip();
        socket.RemoveItem();
    }

    /// <summary>Null for items that cannot be worn.</summary>
    static int? SocketOf(InventoryItem item) => Array.IndexOf(s_sockets, item.itemType) is >= 0 and var socket ? socket : null;

    void Dress(ItemType type, string label)
    {
        switch (type)
        {
            case ItemType.Weapon: spriteChanger.ChangeWeapon(label); break;
            case ItemType.Helmet: spriteChanger.ChangeHeadGear(label); break;
            case ItemType.Body: spriteChanger.ChangeArmor(label); break;
            case ItemType.Arms: spriteChanger.ChangeBracers(label); break;
        }
    }
}

/// <summary>The slots on the hero: weapon, head, body and arms.</summary>
public sealed class EquipSlots : Component
{
    public InventorySlot[] equipSlots { get; private set; } = [];

    protected override void OnEnabled() => equipSlots = [.. Object.GetAllBelow<InventorySlot>(includeInactive: true)];
}

/// <summary>Equips the items that the hero wears from the start.</summary>
public sealed class InventoryWraper : Component
{
    public InventorySlot[] defaultSlots = [];

    protected override void OnFirstRun()
    {
        foreach (var slot in defaultSlots)
            if (slot.UseOnStart)
                slot.UseItem();
    }
}

/// <summary>The clothes of the screen's figure before the player has chosen any.</summary>
public sealed class EquippedItems : Component
{
    public required SpriteChanger changer;
    public required EquippableItem weapon, headGear, armor, bracers;

    protected override void OnFirstRun()
    {
        foreach (var item in (EquippableItem[])[headGear, armor, weapon, bracers]) changer.ChangeEquipment(item);
    }
}
