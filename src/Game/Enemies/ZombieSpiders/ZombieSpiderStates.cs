namespace Fenholt.Enemies;

public sealed class ZombieSpiderIdleState : EnemyRangedIdleState;

public sealed class ZombieSpiderWalkState : EnemyRangedWalkState;

public sealed class ZombieSpiderShootState : EnemyRangedShootState;

/// <summary>Rests as long as the spider's own attack takes.</summary>
public sealed class ZombieSpiderRestState : EnemyRangedRestState
{
    public required ZombieSpiderSpitter spider;

    protected override float Pause => spider.AttackType!.stats!.attackSpeed;
}
