using System.Text;

namespace Fenholt.Meta;

/// <summary>
/// Writes what the inventory's slots hold to a small text, for people to read: the inventory itself lives in the
/// user's document. A line has an item's name and place, then the count and the places on the quick bar, or 1 for what is worn.
/// </summary>
public sealed class SaveLoadManager : Component
{
    const string FileName = "testSave.txt";

    public required SlotManager _slotManager;

    /// <summary>All that can lie in an inventory.</summary>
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
