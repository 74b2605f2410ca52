namespace Fenholt.Practice;

/// <summary>Rests like every archer. The older archer differs only after his first shot.</summary>
public sealed class IdleState : RecruitRangedIdleState
{
    protected override bool FacesHero => true;
}

public sealed class IdleAnimationState : Units.IdleAnimationState;
public sealed class ArcherStrandingState : RecruitRangedStrandState;
public sealed class ArcherFleeState : RecruitRangedFleeState;

/// <summary>The first shot. After it the archer keeps aiming.</summary>
public sealed class ShootState : RecruitRangedShootState;

/// <summary>Aims at the nearest enemy and shoots until there is none in sight.</summary>
public sealed class AimState : State
{
    public required State idleState;
    public required ArcherAim archerAim;
    public required LightWeightSpotRange spot;
    public required UnitObject archer;
    public required ArcherAnimationController animationController;
    public required RangedAttack rangedAttack;

    /// <summary>Makes the archer shoot straight from high places and in an arc from below.</summary>
    public bool changeArc;
    public float HeightOffset = 2;

    bool IsFree => archer is { Occupied: false, WaitForOrder: false, DefendingWalls: false };

    public override void Init(IReadOnlyList<object?>? arguments) { }

    public override void RunOnStart() => animationController.EnablePhysics(true);
    public override void RunOnExit() => animationController.EnablePhysics(false);

    public override State? RunCurrentState()
    {
        archerAim.SmoothRotate();
        var enemy = archerAim.spottedEnemy();
        if (enemy is not null)
        {
            archerAim.ChangeOrientation();
            rangedAttack.SetTarget(enemy.Transform);
            if (IsFree) Stand();
        }
        if (changeArc) archerAim.ChangeArc(enemy is null || archerAim.Position.Y - enemy.Position.Y < HeightOffset);
        if (spot.CollidedWithObstacle) return this;
        if (IsFree) archer.ClearDestination();
        archerAim.SmoothRotateDefault();
        animationController.Holster();
        return idleState;
    }

    /// <summary>Archers outside the walls stop aiming.</summary>
    public override State? RunCurrentStateCustomUpdate() => idleState.RunCurrentStateCustomUpdate() is { } next && next != idleState ? next : this;

    void Stand()
    {
        archer.Movement.FullStop();
        archer.ClearDestination();
    }
}

/// <summary>The state of a friendly archer, which does nothing.</summary>
public sealed class ArcherFriendState : State
{
    public override State RunCurrentState() => this;
}
