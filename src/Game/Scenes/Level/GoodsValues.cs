namespace Fenholt.Scenes;

/// <summary>Texts about items such as grenades and potions.</summary>
static class GoodsValues
{
    public static readonly ConversationLine[] FoundSomething = [new(Phrase.Of("goods.found-something"))];

    /// <summary>Shown when the player has used his last one.</summary>
    public static readonly Dictionary<ExpendableItem, ConversationLine[]> WhereToGetMore = new()
    {
        [InventoryItems.Grenade] = [new(Phrase.Of("goods.last-grenade"))],
        [InventoryItems.HealingPotion] = [new(Phrase.Of("goods.last-potion"))],
        [InventoryItems.FuelRefill] = [new(Phrase.Of("goods.last-fuel"))],
    };
}
