/*
 * Lets callers read and change combat figures, and marks the record when a value differs. Only the
 * attack time is converted on the way: the record keeps milliseconds, while callers work in
 * seconds.
 */
namespace Fenholt.Data;

public sealed class CombatParamsDataAccessor(CombatParamsData data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<CombatParamsData>(data, userID, dataPos)
{
    /// <summary>Seconds between two attacks.</summary>
    public float attack_speed
    {
        get => Milliseconds.ToSeconds(_data.attack_speed);
        // Converted before the comparison, so old and new value are both in milliseconds: 1.5
        // seconds is compared and stored as 1500.
        set => Set(ref _data.attack_speed, Milliseconds.FromSeconds(value));
    }

    public float crit_chance { get => _data.crit_chance; set => Set(ref _data.crit_chance, value); }
    public int crit_dmg { get => _data.crit_dmg; set => Set(ref _data.crit_dmg, value); }
    public int damage { get => _data.damage; set => Set(ref _data.damage, value); }
    public float range { get => _data.range; set => Set(ref _data.range, value); }
    public string type { get => _data.type ?? ""; set => Set(ref _data.type, value); }
}
