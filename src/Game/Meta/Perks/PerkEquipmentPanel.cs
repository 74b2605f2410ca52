/*
 * Holds the perk slots in order and finds the first unoccupied one, or null when all are taken;
 * filling a slot is left to PerkSlot.Init.
 */
namespace Fenholt.Meta;

/// <summary>The slots for the hero's perks.</summary>
public sealed class PerkEquipmentPanel
{
    public PerkSlot[] perkSlots = [];

    public PerkSlot? GetFreeSlot() => Array.Find(perkSlots, static slot => !slot.isOccupied);

    public void SetPerk(int id, PerkDataConfig perk, RarityConfigData rare) => SetPerk(perkSlots[id], perk, rare);
    public void SetPerk(PerkSlot slot, PerkDataConfig perk, RarityConfigData rare) => slot.Init(perk, rare);
}
