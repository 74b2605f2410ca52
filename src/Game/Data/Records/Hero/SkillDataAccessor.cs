/*
 * Wraps one SkillData record in properties of the same names. Getters read the record held by the
 * base class and keep no copy here, so they give whatever the record holds at that moment. Setters
 * pass the field by reference to the inherited Set instead of assigning it themselves.
 */
namespace Fenholt.Data;

public sealed class SkillDataAccessor(SkillData data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<SkillData>(data, userID, dataPos)
{
    /// <summary>
    /// Assigning to the SkillData field directly would bypass Set and whatever the base class does
    /// on a change. A new stat needs a field in SkillData and a pair like this one, with the same
    /// field named in both halves.
    /// </summary>
    public int armor { get => _data.armor; set => Set(ref _data.armor, value); }
    public int armor_heavy_bonus { get => _data.armor_heavy_bonus; set => Set(ref _data.armor_heavy_bonus, value); }
    public int armor_light_bonus { get => _data.armor_light_bonus; set => Set(ref _data.armor_light_bonus, value); }
    public int armor_middle_bonus { get => _data.armor_middle_bonus; set => Set(ref _data.armor_middle_bonus, value); }
    public int attack_speed { get => _data.attack_speed; set => Set(ref _data.attack_speed, value); }
    public int choppingDMG { get => _data.choppingDMG; set => Set(ref _data.choppingDMG, value); }
    public int crit_chance { get => _data.crit_chance; set => Set(ref _data.crit_chance, value); }
    public int crit_dmg { get => _data.crit_dmg; set => Set(ref _data.crit_dmg, value); }
    public int crushingDMG { get => _data.crushingDMG; set => Set(ref _data.crushingDMG, value); }
    public int damage_bonus { get => _data.damage_bonus; set => Set(ref _data.damage_bonus, value); }
    public int holyDMG { get => _data.holyDMG; set => Set(ref _data.holyDMG, value); }
    public int max_hp_bonus { get => _data.max_hp_bonus; set => Set(ref _data.max_hp_bonus, value); }
    public int naturalDMG { get => _data.naturalDMG; set => Set(ref _data.naturalDMG, value); }
    public int piercingDMG { get => _data.piercingDMG; set => Set(ref _data.piercingDMG, value); }
    public int regeneration { get => _data.regeneration; set => Set(ref _data.regeneration, value); }
    public int shadowDMG { get => _data.shadowDMG; set => Set(ref _data.shadowDMG, value); }
    public int xp_gain_bonus { get => _data.xp_gain_bonus; set => Set(ref _data.xp_gain_bonus, value); }
}
