namespace Fenholt.Meta;

/// <summary>Shows what the hero wears in one place.</summary>
public sealed class HeroEquipmentSlot : Slot
{
    public EquipmentType equipmentType;
}
