namespace Fenholt.Units;

/// <summary>Keeps the crossbow up as long as there is an enemy in sight.</summary>
public sealed class CrossBowManIdleState : RecruitRangedIdleState
{
    protected override bool FacesHero => true;

    public override State? RunCurrentState()
    {
        ((CrossBowManAnimationControllerNew)animationController).Aim(spot.CollidedWithObstacle);
        return base.RunCurrentState();
    }
}
