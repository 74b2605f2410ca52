namespace Fenholt.Scenes;

/// <summary>What is said about grenades, potions and their like.</summary>
static class GoodsValues
{
    public static readonly ConversationLine[] FoundSomething = [new("The alchemist has found something out! Go and choose.")];

    /// <summary>For whoever has just used his last one.</summary>
    public static readonly Dictionary<string, ConversationLine[]> WhereToGetMore = new()
    {
        [InventoryItems.Grenade.itemID] = [new("That was your last grenade. The laboratory before our right wall makes new ones.")],
        [InventoryItems.HealingPotion.itemID] = [new("That was your last potion. The lab shop brews more, as long as somebody works in the laboratory.")],
        [InventoryItems.FuelRefill.itemID] = [new("That was your last can of fuel. The lab shop can make more of it.")],
    };
}
