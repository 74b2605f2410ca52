namespace Fenholt.Meta;

/// <summary>Something to wear or to fight with.</summary>
public class EquippableItem : Item
{
    /// <summary>What it is called among the looks of a hero's figure.</summary>
    public string itemName { get; init; } = "";
    public EquipmentType equipType { get; init; }
}
