/*
 * Reads and writes named stats in a dictionary that it shares with its creator rather than copies.
 * The properties go through getStatValueByName and setStatValueByName with their own name as the
 * key, so renaming one changes the key it looks up; crit_damage uses a constant instead. A write
 * that changes a known stat sets dataWasUpdated and raises onFieldChange. Values are stored as
 * whole numbers, although the properties are float.
 */
namespace Fenholt.Data;

/// <summary>
/// One source of a hero's stat bonuses. It never adds a stat: the keys of its dictionary decide which exist.
/// </summary>
public sealed class HeroStatsDataAccessor(OrderedDictionary<string, int> data)
{
    /// <summary>The one stat whose property is called otherwise.</summary>
    public const string CritDamage = "crit_dmg";

    /// <summary>
    /// Passes the stat's key, so a change of crit_damage arrives as crit_dmg.
    /// </summary>
    public event Action<string, float>? onFieldChange;

    /// <summary>
    /// Turns true with the first change; nothing in this class sets it back, not even Clear.
    /// </summary>
    public bool dataWasUpdated { get; private set; }

    public float damage_bonus { get => getStatValueByName(nameof(damage_bonus)); set => setStatValueByName(nameof(damage_bonus), value); }
    public float crushingDMG { get => getStatValueByName(nameof(crushingDMG)); set => setStatValueByName(nameof(crushingDMG), value); }
    public float choppingDMG { get => getStatValueByName(nameof(choppingDMG)); set => setStatValueByName(nameof(choppingDMG), value); }
    public float piercingDMG { get => getStatValueByName(nameof(piercingDMG)); set => setStatValueByName(nameof(piercingDMG), value); }
    public float naturalDMG { get => getStatValueByName(nameof(naturalDMG)); set => setStatValueByName(nameof(naturalDMG), value); }
    public float holyDMG { get => getStatValueByName(nameof(holyDMG)); set => setStatValueByName(nameof(holyDMG), value); }
    public float shadowDMG { get => getStatValueByName(nameof(shadowDMG)); set => setStatValueByName(nameof(shadowDMG), value); }
    public float armor { get => getStatValueByName(nameof(armor)); set => setStatValueByName(nameof(armor), value); }
    public float armor_light_bonus { get => getStatValueByName(nameof(armor_light_bonus)); set => setStatValueByName(nameof(armor_light_bonus), value); }
    public float armor_middle_bonus { get => getStatValueByName(nameof(armor_middle_bonus)); set => setStatValueByName(nameof(armor_middle_bonus), value); }
    public float armor_heavy_bonus { get => getStatValueByName(nameof(armor_heavy_bonus)); set => setStatValueByName(nameof(armor_heavy_bonus), value); }
    public float attack_speed { get => getStatValueByName(nameof(attack_speed)); set => setStatValueByName(nameof(attack_speed), value); }
    public float crit_chance { get => getStatValueByName(nameof(crit_chance)); set => setStatValueByName(nameof(crit_chance), value); }
    public float crit_damage { get => getStatValueByName(CritDamage); set => setStatValueByName(CritDamage, value); }
    public float max_hp_bonus { get => getStatValueByName(nameof(max_hp_bonus)); set => setStatValueByName(nameof(max_hp_bonus), value); }
    public float regeneration { get => getStatValueByName(nameof(regeneration)); set => setStatValueByName(nameof(regeneration), value); }
    public float xp_gain_bonus { get => getStatValueByName(nameof(xp_gain_bonus)); set => setStatValueByName(nameof(xp_gain_bonus), value); }

    /// <summary>
    /// A missing stat reads as 0 without a log entry, whereas writing one logs an error.
    /// </summary>
    public float getStatValueByName(string statName) => data.GetValueOrDefault(statName);

    public void setStatValueByName(string statName, float value)
    {
        if (!data.ContainsKey(statName))
        {
            Log.Error($"There is no value \"{statName}\" in HeroStatsData. But try to change it was performed");
            return;
        }
        // An equal value ends here, so a listener that writes the same whole number back does not
        // set off another round of events.
        if (isTheSame(value, statName)) return;
        dataWasUpdated = true;
        // The cast cuts toward zero: 2.7 is stored as 2.
        data[statName] = (int)value;
        // Raised after the value is stored, so a listener that reads the stat back finds it
        // already written.
        onFieldChange?.Invoke(statName, value);
    }

    /// <summary>
    /// For a missing stat this compares with 0.
    /// </summary>
    public bool isTheSame(float value, string statValueName) => value == getStatValueByName(statValueName);

    /// <summary>Everything back to 0, without a word to listeners.</summary>
    internal void Clear()
    {
        // Replaces values by position and leaves the keys in place. Removing the entries instead
        // would make setStatValueByName refuse later writes.
        for (var i = 0; i < data.Count; i++) data.SetAt(i, 0);
    }
}
