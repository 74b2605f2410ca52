using Fenholt.Enemies;
using Fenholt.Level;
using Fenholt.Units;

namespace Fenholt.Characters.Units.Melee.States;

/// <summary>Strikes for a while; the blows themselves fall where the clip says.</summary>
public class MeleeAttackState : MeleeState
{
    public State fleeState = null!;
    public float timeToReset = 1.5f;

    CoroutineTimer _resetTimer = null!;

    protected override void OnCreated() => _resetTimer = new CoroutineTimer(this, timeToReset);

    public override void RunOnStart() => _resetTimer.Restart();

    public override State? RunCurrentState()
    {
        if (recruit.IgnoreEnemies) return idleState;
        FaceEnemy();
        animController.Attack();
        if (!_resetTimer.TimeOver) return this;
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
