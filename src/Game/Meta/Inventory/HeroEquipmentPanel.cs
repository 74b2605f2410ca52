/*
 * Gives each slot the first worn item of its equipment type, or null where nothing matches; worn
 * items that are not equipment are skipped.
 */
namespace Fenholt.Meta;

/// <summary>The slots of the hero's equipment, one for each kind.</summary>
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
