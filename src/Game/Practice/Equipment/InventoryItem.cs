namespace Fenholt.Practice;

public enum ItemType { Weapon, Helmet, Body, Consumable, Arms }

/// <summary>A piece of gear on the older equipment screen. It is not part of the player's saved data.</summary>
public class InventoryItem : Component
{
    public readonly SceneEvent OnUse = [];
    public readonly SceneEvent OnUnUse = [];

    /// <summary>The picture in its slot.</summary>
    public required string image;

    /// <summary>The label of this item in the looks of the hero's figure.</summary>
    public required string ItemName;
    public required ItemType itemType;

    public virtual void Equip() => OnUse.Invoke();
    public virtual void UnEquip() => OnUnUse.Invoke();
}

public sealed class SwordItem : InventoryItem;
public sealed class AxeItem : InventoryItem;

/// <summary>A piece of clothing that flies to the hero.</summary>
public sealed class PlayerToFlyItem : EquippableItem;
