namespace Fenholt.Meta;

/// <summary>The kind of equipment. Saves contain these names.</summary>
public enum EquipmentType { HeadGear, Bracers, Armor, Weapon }
