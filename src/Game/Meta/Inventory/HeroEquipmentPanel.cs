namespace Fenholt.Meta;

/// <summary>The places on the hero, one for each kind of gear.</summary>
public sealed class HeroEquipmentPanel : IInventorySlotsGroup
{
    public HeroEquipmentSlot[] slotsForEquipment = [];

    IEnumerable<Slot> IInventorySlotsGroup.Slots => slotsForEquipment;

    public void SetupHeroEquipPanel(IEnumerable<Item> worn)
    {
        var gear = worn.OfType<EquippableItem>().ToArray();
        foreach (var slot in slotsForEquipment) slot.PutItemInSLot(Array.Find(gear, item => item.equipType == slot.equipmentType));
    }
}
