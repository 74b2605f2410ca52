namespace Fenholt.Scenes;

/// <summary>What is said about grenades, potions and their like.</summary>
static class GoodsValues
{
    public static readonly ConversationLine[] FoundSomething = [new(Phrase.Of("goods.found-something"))];

    /// <summary>For whoever has just used his last one.</summary>
    public static readonly Dictionary<ExpendableItem, ConversationLine[]> WhereToGetMore = new()
    {
        [InventoryItems.Grenade] = [new(Phrase.Of("goods.last-grenade"))],
        [InventoryItems.HealingPotion] = [new(Phrase.Of("goods.last-potion"))],
        [InventoryItems.FuelRefill] = [new(Phrase.Of("goods.last-fuel"))],
    };
}
