namespace Fenholt.Meta;

/// <summary>A piece of clothing or a weapon.</summary>
public class EquippableItem : Item
{
    /// <summary>Its name among the looks of a hero's figure.</summary>
    public string itemName { get; init; } = "";
    public EquipmentType equipType { get; init; }
}
