/*
 * Finds items by exact id; an unknown id gives null.
 */
namespace Fenholt.Meta;

/// <summary>All kinds of items.</summary>
public sealed class ItemDesignAssets
{
    public Item[] items = [];

    public Item? findItem(string id) => Array.Find(items, item => item.itemID == id);
}
