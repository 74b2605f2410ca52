/*
 * Reads and writes stat bonuses in a dictionary that it shares with the hero's record. The
 * properties and the two methods by name lead to the same entries: a property passes its own name
 * as the key, and all reads and writes meet in getStatValueByName and setStatValueByName.
 * HeroDataAccessor holds one instance per source of bonuses and adds them up.
 */
using System.Runtime.CompilerServices;

namespace Fenholt.Data;

/// <summary>
/// One source of stat bonuses for a hero. Only the stats in its dictionary exist; none are added.
/// </summary>
public sealed class HeroStatsDataAccessor(OrderedDictionary<string, int> data)
{
    /// <summary>The only stat whose property has another name.</summary>
    public const string CritDamage = "crit_dmg";

    public event Action<string, float>? onFieldChange;

    public bool dataWasUpdated { get; private set; }

    public float damage_bonus { get => Get(); set => Set(value); }
    public float crushingDMG { get => Get(); set => Set(value); }
    public float choppingDMG { get => Get(); set => Set(value); }
    public float piercingDMG { get => Get(); set => Set(value); }
    public float naturalDMG { get => Get(); set => Set(value); }
    public float holyDMG { get => Get(); set => Set(value); }
    public float shadowDMG { get => Get(); set => Set(value); }
    public float armor { get => Get(); set => Set(value); }
    public float armor_light_bonus { get => Get(); set => Set(value); }
    public float armor_middle_bonus { get => Get(); set => Set(value); }
    public float armor_heavy_bonus { get => Get(); set => Set(value); }
    public float attack_speed { get => Get(); set => Set(value); }
    public float crit_chance { get => Get(); set => Set(value); }
    /// <summary>
    /// The key is passed explicitly, because the property's name is not a key in the dictionary.
    /// </summary>
    public float crit_damage { get => Get(CritDamage); set => Set(value, CritDamage); }
    public float max_hp_bonus { get => Get(); set => Set(value); }
    public float regeneration { get => Get(); set => Set(value); }
    public float xp_gain_bonus { get => Get(); set => Set(value); }

    /// <summary>
    /// A stat that is not in the dictionary reads as 0 without an error; only writing to it is
    /// refused.
    /// </summary>
    public float getStatValueByName(string statName) => data.GetValueOrDefault(statName);

    public void setStatValueByName(string statName, float value)
    {
        if (!data.ContainsKey(statName))
        {
            Log.Error($"There is no value \"{statName}\" in HeroStatsData. But try to change it was performed");
            return;
        }
        // Setting an equal value raises no event and does not count as an update.
        if (isTheSame(value, statName)) return;
        dataWasUpdated = true;
        // The dictionary holds whole numbers, so the cast drops a fraction: 12.5 is stored as 12.
        data[statName] = (int)value;
        onFieldChange?.Invoke(statName, value);
    }

    public bool isTheSame(float value, string statValueName) => value == getStatValueByName(statValueName);

    /// <summary>
    /// The compiler fills in the calling property's name, so renaming a property changes the key it
    /// reads and writes.
    /// </summary>
    float Get([CallerMemberName] string stat = "") => getStatValueByName(stat);
    void Set(float value, [CallerMemberName] string stat = "") => setStatValueByName(stat, value);

    /// <summary>Sets all values to 0 without notifying listeners.</summary>
    internal void Clear()
    {
        // Overwrites the values and keeps the keys, because a stat without a key could no longer
        // be set.
        for (var i = 0; i < data.Count; i++) data.SetAt(i, 0);
    }
}
