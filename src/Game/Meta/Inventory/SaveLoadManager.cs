using System.Text;

namespace Fenholt.Meta;

/// <summary>
/// Writes the contents of the inventory's slots to a small text file, for people to read. The inventory itself is saved in the user's document. Each
/// line has the item's name and slot, then the count and the slots of the quick bar, or 1 for equipment that is worn.
/// </summary>
public sealed class SaveLoadManager : Component
{
    const string FileName = "testSave.txt";

    public required SlotManager _slotManager;

    /// <summary>All items that can be in an inventory.</summary>
    public Item[] items = [];

    readonly List<string> _allEquipmentItems = [];

    AppHost _host = null!;

    [Inject]
    void Construct(AppHost host) => _host = host;

    public void RetrieveAllItems()
    {
        _allEquipmentItems.Clear();
        _allEquipmentItems.AddRange(items.Select(static item => item.itemID));
        Log.Info(string.Join(", ", _allEquipmentItems));
    }

    public void SaveInventory()
    {
        var text = new StringBuilder();
        var slots = _slotManager.inventorySlotsPanel.inventorySlots;
        for (var place = 0; place < slots.Count; place++)
        {
            if (slots[place].Item is not { } item) continue;
            text.Append('\n').Append(item.itemID).Append(',').Append(place);
            if (item is ExpendableItem)
            {
                text.Append(',').Append(item.Count);
                var atHand = _slotManager.quickBarEquipmentPanel.quickBarSlots;
                for (var i = 0; i < atHand.Count; i++)
                    if (atHand[i].Item == item)
                        text.Append(',').Append(i);
            }
            else if (item is EquippableItem)
            {
                text.Append(slots[place].isEquipped ? ",1" : ",0");
            }
        }
        Directory.CreateDirectory(_host.DataFolder);
        SafeFile.Write(Path.Combine(_host.DataFolder, FileName), Encoding.UTF8.GetBytes(text.ToString()));
    }
}
