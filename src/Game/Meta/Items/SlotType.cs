namespace Fenholt.Meta;

/// <summary>The type of a slot, and of the items that fit into it.</summary>
public enum SlotType { Equipment, Expendable, Craft, Consumable }
