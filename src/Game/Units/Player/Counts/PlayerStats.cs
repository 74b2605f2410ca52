/*
 * Writes attackPower's overall value into the melee attack whenever that stat reports a change,
 * and resets three of the stats on creation.
 */
namespace Fenholt.Units;

/// <summary>Lets an attack follow the stat that rules it.</summary>
public sealed class PlayerStats : Component
{
    public PlayerStatStore defence = null!;
    public PlayerStatStore health = null!;
    public PlayerStatStore attackPower = null!;
    public PlayerStatStore level = null!;
    public MeleeAttack attack = null!;

    protected override void OnCreated()
    {
        attackPower.OnValueChange += UpdateAttack;
        foreach (var stat in (PlayerStatStore[])[defence, health, attackPower]) stat.Init();
    }

    protected override void OnDestroyed() => attackPower.OnValueChange -= UpdateAttack;

    /// <summary>
    /// A base of 10 with a modifier of 3 gives 13 damage.
    /// </summary>
    void UpdateAttack() => attack.damage = attackPower.OverallValue;
}
