/*
 * Gives access to a hero's record and calculates his final stats. The constructor only prepares
 * the record and its four bonus sources; InitManagmentModules must follow before stats, gear,
 * upgrades or levels are used. Equipment writes the raw gear values, StatsUpgrades the bonuses and
 * LevelManager the level, and each then calls RecalculateStats. That method combines the three
 * with the level config into the one stats object, notifies its listeners and requests a save.
 */
namespace Fenholt.Data;

/// <summary>A hero's record. It calculates his combat values from level, gear, talents and perks.</summary>
public sealed partial class HeroDataAccessor : DataAccessor<HeroData>
{
    /// <summary>The fraction of the armour points that counts if the pieces have different weights.</summary>
    internal const float UnmatchingArmorShare = 0.75f;

    /// <summary>
    /// Null until InitManagmentModules; reading configs or recalculating needs it.
    /// </summary>
    UserDataAccessService _dataAccess = null!;

    public HeroDataAccessor(HeroData data, string userID, FirestoreDataPosition dataPos) : base(data, userID, dataPos)
    {
        data.applied_perks_ids ??= [];
        data.applied_tempTalents_ids ??= [];
        data.talents_stats_sum ??= [];
        data.stats ??= [];
        // These sums are recalculated from the applied perks and talents, so that changed configs affect existing heroes.
        data.perks_stats_sum = EmptySums(data.talents_stats_sum);
        // The keys come from the talents, so a stat missing there does not exist for perks or
        // temporary talents either, and a bonus to it is refused.
        data.tempTalents_sum = EmptySums(data.talents_stats_sum);

        // Each accessor writes straight into the record's dictionary. Replacing a dictionary in
        // the record later would cut the accessor off from it.
        talents = new(data.talents_stats_sum);
        perks = new(data.perks_stats_sum);
        tempTalents = new(data.tempTalents_sum);
        basic_stats = new(data.stats);
        price = new(data.price ??= new(), userID, Inside(dataPos, "coins"));
    }

    /// <summary>Raised when the hero's own armour is replaced.</summary>
    public event Action? onCharacterDataUpdated;

    public HeroStatsDataAccessor talents { get; }
    public HeroStatsDataAccessor perks { get; }
    public HeroStatsDataAccessor tempTalents { get; }
    public HeroStatsDataAccessor basic_stats { get; }
    public GameCurrencyDataAccessor price { get; }

    /// <summary>
    /// Created by InitManagmentModules, then updated in place, so a reference to it stays current.
    /// </summary>
    public CharacterStats stats { get; private set; } = null!;

    /// <summary>The stats of the gear without any bonuses.</summary>
    public CharacterStats rawEquipmentStats { get; } = new();

    public StatsUpgrades hero_stats_upgrades { get; private set; } = null!;
    public Equipment equipment { get; private set; } = null!;
    public LevelManager levelManager { get; private set; } = null!;

    public string id { get => _data.id ?? ""; set => Set(ref _data.id, value); }
    public string type { get => _data.type ?? ""; set => Set(ref _data.type, value); }
    public string race { get => _data.race ?? ""; set => Set(ref _data.race, value); }
    public string fraction { get => _data.fraction ?? ""; set => Set(ref _data.fraction, value); }
    public float hp { get => _data.hp; set => Set(ref _data.hp, value); }
    public float posX { get => _data.pos_x; set => Set(ref _data.pos_x, value); }
    public float max_hp { get => _data.max_hp; set => Set(ref _data.max_hp, value); }
    /// <summary>
    /// Has no setter, because a new level also needs a new level config; LevelManager changes both.
    /// </summary>
    public int level => _data.level;

    public ArmorData? armor
    {
        get => _data.armor;
        set
        {
            if (Set(ref _data.armor, value)) onCharacterDataUpdated?.Invoke();
        }
    }

    /// <summary>Must be called after the whole document has its accessors, because it needs the configs.</summary>
    public void InitManagmentModules(UserDataAccessService dataAcessService)
    {
        // The order matters: the modules read configs while they are built, and Equipment already
        // recalculates into stats. Call this once per accessor, since the perk sums and raw armour
        // outlive the modules and a second call would add everything again.
        _dataAccess = dataAcessService;
        stats = new();
        hero_stats_upgrades = new(this);
        equipment = new(this);
        levelManager = new(this);
        RecalculateStats();
    }

    /// <summary>Levels above the configured ones use the last config.</summary>
    public HeroLevelConfigAccessor? getCurrentHeroLevelConfig()
    {
        if (_dataAccess.configs.GetHeroConfig(type) is not { } config)
        {
            Log.Error($"Hero config data not found for hero \"{type}\". getLevelConfigOfHero failed");
            return null;
        }
        // A record without a level has 0 and is treated as level 1.
        var current = Math.Max(level, 1);
        if (config.GetLevelConfig(current) is { } levelConfig) return levelConfig;

        Log.Error($"Hero level data not found in hero \"{type}\" for level {current}. Fallback to level {config.levelsCount}");
        // Levels count from 1, so the number of levels is also the last level: with 10 configured,
        // level 12 uses the config of level 10. The result is null if that is missing too.
        var last = config.GetLevelConfig(config.levelsCount);
        if (last is null) Log.Error($"Hero level data not found in hero \"{type}\" for level {current}. Fallback failed");
        return last;
    }

    /// <summary>
    /// Calculates everything anew from raw gear, bonuses and level config, never from earlier
    /// results, so repeated calls do not add up. Change the sources first, then call it. Without a
    /// level config the stats keep their former values and no save is requested.
    /// </summary>
    public void RecalculateStats()
    {
        if (getCurrentHeroLevelConfig() is not { } levelConfig)
        {
            Log.Error($"Hero \"{type}\" stats recalculation failed. Level config is null");
            return;
        }
        var gear = rawEquipmentStats;

        stats.attack_speed = SecondsBetweenHits(gear.attack_speed);
        // Given for information: damage on the next line already includes this bonus.
        stats.damage_bonus = Learned(s => s.damage_bonus);
        // The general bonus and that of the damage type are added before they multiply: 20 damage
        // with 10 and 15 percent gives 20 * 1.25 = 25.
        stats.damage = DamageWith(gear.damage, gear.damage_type);
        // Critical damage grows by a percentage, so 1.5 with a bonus of 20 becomes 1.8, while the
        // critical chance below gains plain points.
        stats.crit_damage = gear.crit_damage * (1 + Learned(s => s.crit_damage) / 100);
        stats.crit_chance = gear.crit_chance + Learned(s => s.crit_chance);
        stats.damage_type = gear.damage_type;
        stats.attack_range = gear.attack_range;

        // Protection is raised per armour type, because each type has its own bonus: 40 light
        // armour with 10 general and 15 light gives 50.
        foreach (var (armorType, value) in gear.armour_values_by_type) stats.armour_values_by_type[armorType] = ProtectionOf(value, armorType);
        stats.armorSum = stats.armour_values_by_type.Values.Sum();
        // Must follow the sum. Only the total is reduced, 80 to 60, while the values by type keep
        // their full size.
        if (gear.equipped_armor == ArmorType.Unmatching) stats.armorSum *= UnmatchingArmorShare;
        stats.equipped_armor = gear.equipped_armor;

        // The level config gives the base and the bonuses are percentages of it: 200 health with a
        // bonus of 10 gives 220.
        stats.maxhealth = levelConfig.max_hp * (1 + All(s => s.max_hp_bonus) / 100);
        stats.regen = levelConfig.regeneration * (1 + All(s => s.regeneration) / 100);
        stats.exp_gain = All(s => s.xp_gain_bonus);
        // Comes after the last assignment, so that listeners never read a mix of old and new
        // values.
        stats.NotifyChange();
        _dataAccess.saving.SaveSoon();
    }

    /// <summary>The damage of a weapon with this hero's bonuses.</summary>
    public float DamageWith(float damage, DamageType type) => damage * (1 + (DamageTypeBonus(type) + Learned(s => s.damage_bonus)) / 100);

    /// <param name="seconds">Of the weapon without this hero's bonuses.</param>
    public float SecondsBetweenHits(float seconds) => seconds / (1 + Learned(s => s.attack_speed) / 100);

    /// <summary>The protection of a piece of armour with this hero's bonuses.</summary>
    public float ProtectionOf(float value, ArmorType type) => value * (1 + (Learned(s => s.armor) + ArmorTypeBonus(type)) / 100);

    /// <summary>Whether a bonus to this stat has an effect with the current gear.</summary>
    public bool Uses(string stat) => HeroStat.Of(stat).Type switch
    {
        SkillType.Chopping => rawEquipmentStats.damage_type == DamageType.Chopping,
        SkillType.Piercing => rawEquipmentStats.damage_type == DamageType.Piercing,
        SkillType.Crushing => rawEquipmentStats.damage_type == DamageType.Crushing,
        SkillType.Natural => rawEquipmentStats.damage_type == DamageType.Natural,
        SkillType.Holly => rawEquipmentStats.damage_type == DamageType.Holy,
        SkillType.Shadow => rawEquipmentStats.damage_type == DamageType.Shadow,
        SkillType.Armor => rawEquipmentStats.armorSum > 0,
        SkillType.LightArmor => Wears(ArmorType.Light),
        SkillType.MiddleArmor => Wears(ArmorType.Medium),
        SkillType.HeavyArmor => Wears(ArmorType.Heavy),
        _ => true,
    };

    /// <summary>
    /// Tests the value and not the key, because a type that was taken off keeps an entry with 0.
    /// </summary>
    bool Wears(ArmorType type) => rawEquipmentStats.armour_values_by_type.GetValueOrDefault(type) > 0;

    /// <summary>
    /// A type without a stat of its own adds 0, so the weapon still gets the general damage bonus.
    /// </summary>
    float DamageTypeBonus(DamageType damageType)
    {
        switch (damageType)
        {
            case DamageType.Natural: return All(s => s.naturalDMG);
            case DamageType.Chopping: return All(s => s.choppingDMG);
            case DamageType.Crushing: return All(s => s.crushingDMG);
            case DamageType.Piercing: return All(s => s.piercingDMG);
            case DamageType.Holy: return All(s => s.holyDMG);
            case DamageType.Shadow: return All(s => s.shadowDMG);
            default:
                Log.Error(
                    $"Implementation of stats calculation for weapon type with damage \"{damageType}\" does not exist. " +
                    "Type modifiers will not be applied");
                return 0;
        }
    }

    /// <summary>
    /// Default and Unmatching are not weights of a single piece and have no bonus of their own.
    /// </summary>
    float ArmorTypeBonus(ArmorType armorType) => armorType switch
    {
        ArmorType.Light => All(s => s.armor_light_bonus),
        ArmorType.Medium => All(s => s.armor_middle_bonus),
        ArmorType.Heavy => All(s => s.armor_heavy_bonus),
        _ => 0,
    };

    /// <summary>
    /// Learned leaves out basic_stats and All includes them, so the choice between the two decides
    /// whether a hero's basic value counts for a stat.
    /// </summary>
    float Learned(Func<HeroStatsDataAccessor, float> stat) => stat(perks) + stat(talents) + stat(tempTalents);
    float All(Func<HeroStatsDataAccessor, float> stat) => Learned(stat) + stat(basic_stats);

    /// <summary>
    /// Builds a separate dictionary with the same keys, so that writing a perk's bonus leaves the
    /// talents unchanged.
    /// </summary>
    static OrderedDictionary<string, int> EmptySums(OrderedDictionary<string, int> stats) =>
        new(from stat in stats.Keys select KeyValuePair.Create(stat, 0));
}
