/*
 * Keeps a hero's worn items and the raw values they give, from which HeroDataAccessor calculates
 * the final stats. Items are looked up in the configs by id; a weapon overwrites the combat values
 * in rawEquipmentStats, while armour is added to the sums there. addEquipment and removeEquipment
 * first change the raw values and the stats, then active_items, and then raise onChange. The
 * constructor replays the stored items, so the hero's configs and stats object must exist before
 * it runs.
 */
namespace Fenholt.Data;

public sealed partial class HeroDataAccessor
{
    /// <summary>The hero's gear, and its stats without any bonuses.</summary>
    public sealed class Equipment
    {
        /// <summary>
        /// Used while no weapon is worn, so that the damage calculation still has a damage type and
        /// a range.
        /// </summary>
        static readonly CombatParamsDataAccessor s_bareHands = new(
            new() { damage = 5, attack_speed = 1000, range = 1.5f, type = "crushing" }, "", new([], false));

        readonly HeroDataAccessor _hero;

        internal Equipment(HeroDataAccessor hero)
        {
            _hero = hero;
            FightWith(s_bareHands);
            // These items are already in active_items, so addEquipment would skip them. Here they
            // only change the raw values, and one recalculation after the loop covers them all.
            foreach (var item in equipped) ApplyItemStats(item, recalculateStats: false);
            hero.RecalculateStats();
        }

        /// <summary>An item was equipped or removed.</summary>
        public event Action? onChange;

        public List<ArmourItemDataConfigAccessor> equippedArmour { get; } = [];
        public WeaponItemDataConfigAccessor? equippedWeapon { get; private set; }
        /// <summary>
        /// The array is a copy, so items can be equipped or removed while a caller loops over it.
        /// </summary>
        public ItemInfo[] equipped => _hero._data.active_items?.Values.ToArray() ?? [];

        CharacterStats Raw => _hero.rawEquipmentStats;

        public void addEquipment(ItemInfo item)
        {
            var items = _hero._data.active_items ??= [];
            // Applying an item twice would count its armour twice, so an id that is already worn
            // is ignored. The id is the key and must not be null.
            if (items.ContainsKey(item.item_id!)) return;
            ApplyItemStats(item, recalculateStats: true);
            items.Add(item.item_id!, item);
            NoticeChange();
        }

        public void removeEquipment(string item_id)
        {
            if (_hero._data.active_items is not { } items || !items.TryGetValue(item_id, out var item)) return;
            UnapplyItemStats(item);
            items.Remove(item_id);
            NoticeChange();
        }

        /// <summary>
        /// Changes the raw values and what is worn, but not active_items; addEquipment does that.
        /// An item without a config changes no raw value.
        /// </summary>
        public void ApplyItemStats(ItemInfo item, bool recalculateStats)
        {
            switch (Config(item))
            {
                case { type: DataStrings.Items.Types.consumable }:
                    return;
                case WeaponItemDataConfigAccessor weapon:
                    if (equippedWeapon is not null)
                        Log.Error("Weapon is equipped but equipping another. Please unequip previous weapon before equipping another");
                    equippedWeapon = weapon;
                    FightWith(weapon.combat_params);
                    break;
                case ArmourItemDataConfigAccessor armour:
                    // The piece must be in the list before AddArmor runs, because AddArmor reads
                    // the list to find the worn armour type.
                    equippedArmour.Add(armour);
                    AddArmor(armour, armour.armor.value);
                    break;
            }
            if (recalculateStats) _hero.RecalculateStats();
        }

        public void UnapplyItemStats(ItemInfo item)
        {
            switch (Config(item))
            {
                case { type: DataStrings.Items.Types.consumable }:
                    break;
                // Another weapon's item must not disarm the hero, so only the weapon in use falls
                // back to bare hands.
                case WeaponItemDataConfigAccessor weapon when weapon == equippedWeapon:
                    equippedWeapon = null;
                    FightWith(s_bareHands);
                    break;
                case ArmourItemDataConfigAccessor armour:
                    equippedArmour.Remove(armour);
                    AddArmor(armour, -armour.armor.value);
                    break;
            }
            _hero.RecalculateStats();
        }

        /// <summary>All armour, with this piece in the place of the one worn there.</summary>
        public ArmourItemDataConfigAccessor[] ArmourWith(ArmourItemDataConfigAccessor piece) =>
            [.. equippedArmour.Where(worn => worn.type != piece.type), piece];

        /// <summary>Armour of different weights loses a part of its protection.</summary>
        public static bool IsMixed(IEnumerable<ArmourItemDataConfigAccessor> armour) => armour.Select(TypeOf).Distinct().Count() > 1;

        void NoticeChange()
        {
            _hero._data.isUpdated = true;
            _hero._dataAccess.saving.SaveSoon();
            onChange?.Invoke();
        }

        ItemDataConfigAccessor? Config(ItemInfo item) =>
            item.item_id is { } id ? _hero._dataAccess.configs.getItemConfigData(id) : null;

        void FightWith(CombatParamsDataAccessor weapon)
        {
            Raw.attack_speed = weapon.attack_speed;
            Raw.damage = weapon.damage;
            Raw.crit_damage = weapon.crit_dmg;
            // Scaled to percentage points, so that RecalculateStats can add the learned points:
            // 0.05 becomes 5, and a bonus of 3 makes it 8.
            Raw.crit_chance = weapon.crit_chance * 100;
            Raw.attack_range = weapon.range;
            Raw.damage_type = DamageModifierController.GetDamageTypeFromString(weapon.type);
        }

        /// <summary>
        /// Takes a negative value for a piece that was taken off. equippedArmour must already be up
        /// to date.
        /// </summary>
        void AddArmor(ArmourItemDataConfigAccessor armour, int value)
        {
            var type = TypeOf(armour);
            Raw.armorSum += value;
            // After the last piece of a type is removed, its entry stays with 0. RecalculateStats
            // needs that entry to overwrite the old protection in the final stats.
            Raw.armour_values_by_type[type] = Raw.armour_values_by_type.GetValueOrDefault(type) + value;

            var types = equippedArmour.Select(TypeOf).Distinct().ToArray();
            // Two light pieces give Light; a light and a heavy one give Unmatching, which makes
            // RecalculateStats reduce the armour sum.
            Raw.equipped_armor = types.Length switch { 0 => ArmorType.Default, 1 => types[0], _ => ArmorType.Unmatching };
        }

        internal static ArmorType TypeOf(ArmourItemDataConfigAccessor armour) => DamageModifierController.GetArmorTypeFromString(armour.armor.type);
    }
}
