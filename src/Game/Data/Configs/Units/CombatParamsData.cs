/*
 * Holds the combat figures of an attack. As attack_speed is a waiting time, a smaller value means
 * faster attacks.
 */
namespace Fenholt.Data;

public sealed class CombatParamsData : UpdatableData
{
    [DataObjectField] public float attack_speed; // milliseconds between two attacks
    [DataObjectField] public float crit_chance;
    [DataObjectField] public int crit_dmg;
    [DataObjectField] public int damage;
    [DataObjectField] public float range;
    [DataObjectField] public string? type;
}
