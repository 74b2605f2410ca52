namespace Fenholt.Enemies;

/// <summary>Leaps at the first thing it meets and bursts there.</summary>
public class ExplodeSpider : Enemy
{
    public required ExplodeSpiderAnimationController spiderAnimator;
    public required ExpSpiderJumpState jumpState;
    public required SpiderAreaDamage spiderExplodeAttack;

    /// <summary>How long it waits before it gathers itself for the leap.</summary>
    public float attackSpeed { get; private set; }

    public override void InitializeEnemy(UnitDataAccessor data)
    {
        base.InitializeEnemy(data);
        spiderExplodeAttack.Init(data.combat_params);
    }

    protected override void ResetToDefault()
    {
        base.ResetToDefault();
        jumpState.ResetState();
        spiderAnimator.ResetAnimator();
    }
}
