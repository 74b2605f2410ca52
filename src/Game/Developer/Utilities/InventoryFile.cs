/*
 * Passes two developer buttons on to the scene's save manager, which is looked up again at each
 * use.
 */
namespace Fenholt.Developer;

public sealed class InventoryFile : Component
{
    SaveLoadManager Manager => Object.Scene!.Find<SaveLoadManager>()!;

    [ButtonMethod("Write the inventory to a file")]
    public void Write() => Manager.SaveInventory();

    [ButtonMethod("Log the names of all items")]
    public void NameAll() => Manager.RetrieveAllItems();
}
