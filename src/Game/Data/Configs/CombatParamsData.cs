/*
 * Groups the numbers that describe how something attacks.
 */
namespace Fenholt.Data;

public sealed class CombatParamsData : UpdatableData
{
    /// <summary>
    /// An interval, so smaller is faster: 500 means two attacks per second.
    /// </summary>
    [CloudKey] public float attack_speed; // milliseconds between two attacks
    [CloudKey] public float crit_chance;
    [CloudKey] public int crit_dmg;
    [CloudKey] public int damage;
    [CloudKey] public float range;
    [CloudKey] public string? type;
}
