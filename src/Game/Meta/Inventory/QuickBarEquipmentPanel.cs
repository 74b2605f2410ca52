/*
 * Puts each worn supply into the slot whose id equals its place on the hero, and null into slots
 * without a match. HighlightEmptySLots selects the free slots weakly, and ResetSlots deselects all
 * of them without force.
 */
namespace Fenholt.Meta;

/// <summary>The slots of the quick bar on the inventory screen.</summary>
public sealed class QuickBarEquipmentPanel : IInventorySlotsGroup
{
    public List<ExpendableSlot> quickBarSlots = [];

    IEnumerable<Slot> IInventorySlotsGroup.Slots => quickBarSlots;

    public void Setup(IReadOnlyCollection<Item> worn, HeroEquipmentDataBridge hero)
    {
        foreach (var slot in quickBarSlots) slot.PutItemInSLot(worn.FirstOrDefault(item => item is ExpendableItem && hero.PlaceOf(item) == slot.slotId));
    }

    public void HighlightEmptySLots()
    {
        foreach (var slot in quickBarSlots)
            if (slot.isEmpty)
                slot.Select(strongSelection: false);
    }

    public void ResetSlots()
    {
        foreach (var slot in quickBarSlots) slot.DeSelect(forceDeselect: false);
    }
}
