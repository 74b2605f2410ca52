namespace Fenholt.Units;

/// <summary>Strikes again and again while somebody is within reach, and gives way when the wall of its line falls.</summary>
public sealed class WorkerAttackState : MeleeAttackState
{
    RecruitsStacking? _watchedStacking;
    bool _needRetreat;

    public override void RunOnStart()
    {
        _watchedStacking = recruit.Stacking;
        _watchedStacking?.onDefenceLineMoved.AddListener(Retreat);
        animController.LoopAttack(true);
    }

    public override State? RunCurrentState()
    {
        if (recruit is { DefendingWalls: true, Occupied: false, Stacking.defenceLineIsAlive: false } && sightSpotRange.Contains<Enemy>()) Retreat();
        if (_needRetreat)
        {
            _needRetreat = false;
            return fleeState;
        }
        if (attackSpotRange is not LightWeightSpotRange { collidedWithObstacle: true }) return idleState;
        FaceEnemy();
        return this;
    }

    public override void RunOnExit()
    {
        _watchedStacking?.onDefenceLineMoved.RemoveListener(Retreat);
        base.RunOnExit();
        animController.LoopAttack(false);
    }

    public void Retreat()
    {
        _watchedStacking?.onDefenceLineMoved.RemoveListener(Retreat);
        _needRetreat = true;
    }
}
