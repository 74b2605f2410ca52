/*
 * Gives read access to a perk and lists its bonuses by stat name. StatsUpgrades goes through Stats
 * to add or subtract them, so it needs no code for single stats.
 */
namespace Fenholt.Data;

public sealed class PerkDataAccessor(PerkData data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<PerkData>(data, userID, dataPos)
{
    /// <summary>
    /// Built once with the accessor, one entry per resource, at the position "cost" below the perk.
    /// </summary>
    public OrderedDictionary<string, ResourceDataAccessor> cost { get; } =
        fillDataAccessorsDict(data.cost, "cost", dataPos, userID, (record, user, pos) => new ResourceDataAccessor(record, user, pos));

    public string id => _data.id ?? "";
    public string quality => _data.quality ?? "";
    public float odds_ratio => _data.odds_ratio;
    public float armor => _data.armor;
    public float armor_heavy_bonus => _data.armor_heavy_bonus;
    public float armor_light_bonus => _data.armor_light_bonus;
    public float armor_middle_bonus => _data.armor_middle_bonus;
    public float attack_speed => _data.attack_speed;
    public float choppingDMG => _data.choppingDMG;
    public float crit_chance => _data.crit_chance;
    public float crit_dmg => _data.crit_dmg;
    public float crushingDMG => _data.crushingDMG;
    public float damage_bonus => _data.damage_bonus;
    public float holyDMG => _data.holyDMG;
    public float naturalDMG => _data.naturalDMG;
    public float piercingDMG => _data.piercingDMG;
    public float shadowDMG => _data.shadowDMG;
    public float max_hp_bonus => _data.max_hp_bonus;
    public float regeneration => _data.regeneration;
    public float xp_gain_bonus => _data.xp_gain_bonus;

    /// <summary>The bonuses by stat name.</summary>
    public IEnumerable<(string Stat, float Bonus)> Stats
    {
        get
        {
            var values = new Dictionary<string, float>();
            values.FillFromObject(this);
            // Every name in DataStrings.Hero.stats needs a value here, or the lookup throws when
            // the sequence is read. Stats with a bonus of 0 are returned too. The order is that of
            // the name list.
            return DataStrings.Hero.stats.Select(stat => (stat, values[stat]));
        }
    }
}
