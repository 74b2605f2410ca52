/*
 * Gives the spider its own state types, which inherit their behaviour from the ranged states
 * except for the resting pause.
 */
namespace Fenholt.Enemies;

public sealed class ZombieSpiderIdleState : EnemyRangedIdleState;

public sealed class ZombieSpiderWalkState : EnemyRangedWalkState;

public sealed class ZombieSpiderShootState : EnemyRangedShootState;

/// <summary>Uses the attack speed of the spider itself.</summary>
public sealed class ZombieSpiderRestState : EnemyRangedRestState
{
    public required ZombieSpiderSpitter spider;

    /// <summary>
    /// AttackType and its stats must be set before this is read.
    /// </summary>
    protected override float Pause => spider.AttackType!.stats!.attackSpeed;
}
