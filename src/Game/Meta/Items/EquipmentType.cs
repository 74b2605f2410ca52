namespace Fenholt.Meta;

/// <summary>Where on the hero something is worn. The names are part of the saves.</summary>
public enum EquipmentType { HeadGear, Bracers, Armor, Weapon }
