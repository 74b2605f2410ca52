namespace Fenholt.Meta;

/// <summary>What a slot takes, and where an item fits.</summary>
public enum SlotType { Equipment, Expendable, Craft, Consumable }
