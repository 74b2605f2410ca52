/*
 * Turns the unit to an enemy in reach and keeps attacking until timeToReset has passed since
 * RunOnStart, then returns to idle, which chooses the next step. On exit the unit goes back to the
 * walls only if no enemy is in sight.
 */
namespace Fenholt.Units;

/// <summary>Strikes for a while. The animation deals the blows.</summary>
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
        // With 1.5, an attack begun at 10.0 goes on until 11.5.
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
