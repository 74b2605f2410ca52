namespace Fenholt.Units;

/// <summary>Attacks for a while. The clip decides when the blows land.</summary>
public class MeleeAttackState : MeleeState
{
    public State fleeState = null!;
    public float timeToReset = 1.5f;

    double _strikesSince;

    public override void RunOnStart() => _strikesSince = World.Time.Now;

    public override State? RunCurrentState()
    {
        if (recruit.IgnoreEnemies) return idleState;
        FaceEnemy();
        animController.Attack();
        if (World.Time.Now - _strikesSince < timeToReset) return this;
        animController.UnAttack();
        return idleState;
    }

    public override void RunOnExit()
    {
        if (sightSpotRange.Contains<Enemy>()) return;
        animController.UnAttack();
        recruit.DefenceWalls();
    }

    protected void FaceEnemy()
    {
        if (attackSpotRange.Get<Enemy>(out var enemy)) recruit.Movement.RotateTowards(enemy.Position, recruit.freezeRotation);
    }
}
