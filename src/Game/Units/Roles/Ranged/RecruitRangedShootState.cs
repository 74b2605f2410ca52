/*
 * Makes one attempt to shoot at the target that rangedAttack already holds, and returns to idle in
 * the same step. It never chooses a target itself, so the target must be set before this state
 * runs.
 */
namespace Fenholt.Units;

/// <summary>Shoots once at the chosen target; the idle state then chooses again.</summary>
public class RecruitRangedShootState : State
{
    public State idleState = null!;
    public UnitObject recruit = null!;
    public RecruitRangedAnimationController animController = null!;
    public LightWeightSpotRange spot = null!;
    public RangedAttack rangedAttack = null!;
    public InFrontCheck? frontCheck;

    public override void Init(IReadOnlyList<object?>? arguments) { }

    public override State? RunCurrentState()
    {
        if (spot.CollidedWithObstacle && !recruit.Occupied) recruit.Movement.Stop();
        if (!rangedAttack.HasTarget) animController.StopShoot();
        else
        {
            frontCheck?.Check(rangedAttack.GetTarget()!);
            Shoot();
        }
        return idleState;
    }

    /// <summary>
    /// Without stats the animation gets an attack speed of 1.
    /// </summary>
    protected virtual void Shoot() => animController.Shoot(rangedAttack.stats?.attackSpeed ?? 1);
}
