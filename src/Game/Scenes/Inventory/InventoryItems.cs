/*
 * Defines the stats and items as shared static objects, which the inventory screen, the hero's
 * figure and the goods list refer to directly. Piece and Supply fill in what items of a kind have
 * in common. The order of the fields matters, because static initialisers run from top to bottom
 * and the lists read the fields above them.
 */
using static Fenholt.Meta.EquipmentType;

namespace Fenholt.Scenes;

/// <summary>All items of the inventory, one line for each kind. Their numbers are in the balance data, under the same ids.</summary>
public static class InventoryItems
{
    /// <summary>The stats that equipment changes, with the maximum of their bars.</summary>
    public static readonly PlayerStatStore Health = new() { MaxValue = 700 }, AttackPower = new() { MaxValue = 60 }, Defence = new() { MaxValue = 6 };

    /// <summary>
    /// Built without Supply, since it has no functions and no text for use in vain, but a caption
    /// for its key.
    /// </summary>
    public static readonly ExpendableItem Grenade = new()
    {
        itemID = "grenade", image = "icons/grenade", about = Phrase.Of("item.grenade.about"), key = Phrase.Of("cap.throw"),
    };
    public static readonly ExpendableItem FuelRefill = Supply(
        "fuel_refill", "fuel", Phrase.Of("item.fuel_refill.about"), Phrase.Of("item.fuel_refill.in-vain"), new RefillTank());
    public static readonly ExpendableItem HealingPotion = Supply(
        "healing_potion", "potion", Phrase.Of("item.healing_potion.about"), Phrase.Of("item.healing_potion.in-vain"), new HealHero { amount = 120 });
    public static readonly ExpendableItem Stew = Supply(
        "stew", "stew", Phrase.Of("item.stew.about"), Phrase.Of("item.stew.in-vain"), new HealSquad { amount = 60 });

    /// <summary>
    /// Has to stay below the stats: Piece reads AttackPower and Defence at once, and would store
    /// null if they were not yet set. Weapons change AttackPower, and pieces of any other type
    /// change Defence.
    /// </summary>
    public static readonly EquippableItem[] Gear =
    [
        Piece("club-1", Weapon, "club"), Piece("axe-1", Weapon, "axe"), Piece("Spear-1", Weapon, "spear"), Piece("halberd-1", Weapon, "halberd"),
        Piece("knight_sword", Weapon, "sword"),
        Piece("leather_cap", HeadGear, "cap"), Piece("leather_vest", Armor, "vest"), Piece("leather_bracers", Bracers, "bracer"),
        Piece("iron_helmet", HeadGear, "iron-helmet"), Piece("chain_mail", Armor, "mail"), Piece("iron_bracers", Bracers, "iron-bracer"),
        Piece("knight_helmet", HeadGear, "helmet"), Piece("knight_armour", Armor, "breastplate"), Piece("knight_bracers", Bracers, "knight-bracer"),
    ];

    public static readonly ExpendableItem[] Supplies = [Grenade, FuelRefill, HealingPotion, Stew];
    /// <summary>
    /// Holds the same objects as the two lists, not copies, and must come after both.
    /// </summary>
    public static readonly Item[] All = [.. Gear, .. Supplies];

    /// <param name="icon">Name of a picture in content/art/icons.</param>
    static EquippableItem Piece(string id, EquipmentType type, string icon) => new()
    {
        itemID = id, itemName = id, image = $"icons/{icon}", equipType = type,
        functions = [new PlayerStatChange { stat = type == Weapon ? AttackPower : Defence }],
    };

    /// <summary>
    /// Takes the bare name of the icon, so "potion" becomes "icons/potion".
    /// </summary>
    static ExpendableItem Supply(string id, string icon, Phrase about, Phrase inVain, params ItemFunction[] uses) => new()
    {
        itemID = id, image = $"icons/{icon}", about = about, inVain = inVain, functions = [.. uses],
    };
}
