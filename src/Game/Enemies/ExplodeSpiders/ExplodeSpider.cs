namespace Fenholt.Enemies;

/// <summary>Jumps at the first target that it meets and explodes there.</summary>
public class ExplodeSpider : Enemy
{
    public required ExplodeSpiderAnimationController spiderAnimator;
    public required ExpSpiderJumpState jumpState;
    public required SpiderAreaDamage spiderExplodeAttack;

    /// <summary>Seconds before it prepares to jump.</summary>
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
