namespace Fenholt.Meta;

public static class Bag
{
    /// <summary>What was used up before returns to its place on the quick bar.</summary>
    public static void PutIntoBag(this Component giver, UserProgressAccessor.Inventory inventory, Item item, int count = 1)
    {
        item.AddTo(inventory, count);
        if (item is ExpendableItem) giver.Object.Scene?.Find<InGameQuickBar>()?.UpdateQuickBar();
    }
}
