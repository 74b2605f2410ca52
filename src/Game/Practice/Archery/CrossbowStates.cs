namespace Fenholt.Practice;

/// <summary>The older crossbowman always shoots at the same speed.</summary>
public sealed class CrossBowManAnimationController : CrossBowManAnimationControllerNew
{
    public void Shoot() => Shoot(speed: 1);
}

/// <summary>Raises the crossbow only when the next state is a shot.</summary>
public sealed class CrossBowIdleState : RecruitRangedIdleState
{
    protected override bool FacesHero => false;

    public override State? RunCurrentState()
    {
        var next = base.RunCurrentState();
        ((CrossBowManAnimationController)animationController).Aim(next == shootState);
        return next;
    }
}

public sealed class CrossBowShootState : RecruitRangedShootState
{
    protected override void Shoot() => ((CrossBowManAnimationController)animController).Shoot();
}

public sealed class CrossBowFleeState : RecruitRangedFleeState;
