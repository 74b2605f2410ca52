namespace Fenholt.Meta;

public static class Bag
{
    /// <summary>Adds an item to the hero's bag. A supply that was used up returns to its slot on the quick bar.</summary>
    public static void PutIntoBag(this Component giver, UserProgressAccessor.Inventory inventory, Item item, int count = 1)
    {
        item.AddTo(inventory, count);
        if (item is ExpendableItem) giver.Object.Scene?.Find<InGameQuickBar>()?.UpdateQuickBar();
    }
}
