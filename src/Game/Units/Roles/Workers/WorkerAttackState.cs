namespace Fenholt.Units;

/// <summary>Strikes while an enemy is in reach, and flees when the wall of its line falls.</summary>
public sealed class WorkerAttackState : MeleeAttackState
{
    public override void RunOnStart()
    {
        WatchLine();
        animController.LoopAttack(true);
    }

    public override State? RunCurrentState()
    {
        if (recruit is { DefendingWalls: true, Occupied: false, Stacking.defenceLineIsAlive: false } && sightSpotRange.Contains<Enemy>()) Retreat();
        if (TakeRetreat()) return fleeState;
        if (attackSpotRange is not LightWeightSpotRange { CollidedWithObstacle: true }) return idleState;
        FaceEnemy();
        return this;
    }

    public override void RunOnExit()
    {
        StopWatchingLine();
        base.RunOnExit();
        animController.LoopAttack(false);
    }
}
