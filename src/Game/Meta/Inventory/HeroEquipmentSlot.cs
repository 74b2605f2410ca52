namespace Fenholt.Meta;

/// <summary>Shows the hero's equipment of one kind.</summary>
public sealed class HeroEquipmentSlot : Slot
{
    public EquipmentType equipmentType;
}
