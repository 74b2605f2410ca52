/*
 * Gathers the string ids by which records, dictionaries and code find structures, units, items,
 * roulettes, heroes and resources, so that a lookup need not repeat a literal. Most members are
 * constants; the rest build an id from a number, or derive lists from other data when the class is
 * initialised. The text of a constant counts, not its C# name, and the two often differ.
 */
namespace Fenholt.Data;

/// <summary>The ids that configs, saves and code share. Do not change their spelling: saves contain them.</summary>
public static class DataStrings
{
    /// <summary>Allows the developer tools to change the user's data.</summary>
    public static bool enableDevPrivileges { get; set; } = true;

    public static class Structures
    {
        /// <summary>
        /// Several ids here do not resemble their constants: archery is "bow_production" and
        /// recycler is "unit_return". Search for the text as well as the constant when tracing a
        /// structure.
        /// </summary>
        public const string pitchforkProd = "fork_production";
        public const string workshop = "workshop";
        public const string archery = "bow_production";
        public const string barricade = "barricade";
        public const string forge = "forge";
        public const string recycler = "unit_return";
        public const string tent = "tent";
        public const string tower = "tower";
        public const string townHall = "townhall";
        public const string laboratory = "laboratory";
        public const string labShop = "lab_shop";
        public const string alchemyStand = "alchemy_stand";
        public const string feeder = "feeder";

        public static class Types
        {
            /// <summary>
            /// The text comes from the enum member's name, so renaming a StructureType member also
            /// changes this id.
            /// </summary>
            public const string Default = nameof(StructureType.Default);
            public const string ProdBuilding = nameof(StructureType.ProdBuilding);
        }

        public static class Requirements
        {
            public const string structureLevelRequirement = "structure_level";
        }
    }

    public static class DamageType
    {
        /// <summary>
        /// Ranged damage goes by the id "piercing", so data that says "ranged" does not match this
        /// constant.
        /// </summary>
        public const string ranged = "piercing";
    }

    public static class Levels
    {
        /// <summary>
        /// The prefixes already end in a hyphen, so the number must follow directly.
        /// </summary>
        public const string mapNameBase = "map-";
        public const string setNameBase = "set-";
        public const string dayNameBase = "day-";

        /// <summary>
        /// The number is not padded: 3 gives "map-3" and 12 gives "map-12". As text, "map-12" sorts
        /// before "map-3", so sort by number instead.
        /// </summary>
        public static string genMapIdByNum(int levelNum) => $"{mapNameBase}{levelNum}";
        public static string genSetIdByNum(int setNum) => $"{setNameBase}{setNum}";
    }

    public static class Units
    {
        public const string woodcutter = "woodcutter";
        /// <summary>
        /// This id is distinct from "villager" below, so the two constants cannot stand in for each
        /// other.
        /// </summary>
        public const string villager_worker = "fermer";
        public const string Archer = "archer";
        public const string CrossbowMan = "crossbowman";
        public const string ShieldBearer = "shield_bearer";
        public const string Monk = "monk";
        public const string Flamethrower = "flamethrower";
        public const string Engineer = "engineer";
        public const string Villager = "villager";

        public static class Group
        {
            public static class AttachmentTypes
            {
                public const string heroGroup = "hero_group";
                public const string archerDefendPost = "archer_post";
                public const string defenceLine = "defence_line";
            }
        }
    }

    public static class Roulettes
    {
        public const string Continious = "continious_buffs_roulette";
        public const string Perk = "perk_roulette";
        public const string Temps = "temp_buffs_roulette";
    }

    public static class Hero
    {
        /// <summary>The only hero so far.</summary>
        public const string Warrior = "warrior";

        /// <summary>
        /// The position sets the hero's number: "warrior" is at index 0 and gets 1. Append new
        /// heroes at the end, because an insertion would renumber those after it.
        /// </summary>
        public static string[] heroesIDs { get; } = [Warrior];

        /// <summary>
        /// Sorted by character code, unlike HeroStat.All, which keeps display order: "armor" comes
        /// before "armor_heavy_bonus", and "attack_speed" before "choppingDMG". Computed once, so
        /// an index into it stays valid while the program runs, but adding a stat can shift it.
        /// </summary>
        public static string[] stats { get; } = [.. HeroStat.All.Select(static stat => stat.Key).Order(StringComparer.Ordinal)];

        /// <returns>The hero's number, counted from 1. Returns 0 for an unknown hero.</returns>
        public static int getHeroDataNumByLocalID(string localID) => Array.IndexOf(heroesIDs, localID) + 1;
    }

    /// <summary>
    /// The values are implicit, from Hero = 0 to Unit = 3. Reordering them would change the meaning
    /// of a value kept as a number.
    /// </summary>
    public enum PerkTargetType { Hero, Structure, Item, Unit }

    public static class Items
    {
        public static class Types
        {
            public const string weapon = "weapon";
            /// <summary>
            /// Capitals are part of the ids: "Armor", "Bracers" and "Consumable" have them,
            /// "weapon" and "helmet" do not. An ordinal comparison tells "Armor" from "armor",
            /// which is a stat key.
            /// </summary>
            public const string armour = "Armor";
            public const string helmet = "helmet";
            public const string bracers = "Bracers";
            public const string consumable = "Consumable";
        }
    }

    public static class Resources
    {
        public const string coins = "coins";
        public const string gems = "gems";
    }

    public static class LocalPath
    {
        public const string inventoryItemsAssets = "InventoryItems";
    }

    public static class UnitState
    {
        public static class Headers
        {
            public const string stateManager = "stateManager";
        }
    }

    public static class Instruments
    {
        public const string Pitchfork = "Pitchfork";
        public const string Shield = "Shield";
        public const string Bow = "Bow";
        public const string Crossbow = "Crossbow";
        /// <summary>
        /// Differs from the unit id "flamethrower" only in its capital, which is enough to make an
        /// ordinal lookup miss.
        /// </summary>
        public const string Flamethrower = "Flamethrower";
    }
}
