namespace Fenholt.Practice;

/// <summary>Rests as every archer does. What is different begins with his first shot.</summary>
public sealed class IdleState : RecruitRangedIdleState
{
    protected override bool FacesHero => true;
}

public sealed class IdleAnimationState : Units.IdleAnimationState;
public sealed class ArcherStrandingState : RecruitRangedStrandState;
public sealed class ArcherFleeState : RecruitRangedFleeState;

/// <summary>The first shot; after that he aims.</summary>
public sealed class ShootState : RecruitRangedShootState;

/// <summary>Keeps the bow on the nearest enemy, arrow after arrow, until none is left in sight.</summary>
public sealed class AimState : State
{
    public required State idleState;
    public required ArcherAim archerAim;
    public required LightWeightSpotRange spot;
    public required UnitObject archer;
    public required ArcherAnimationController animationController;
    public required RangedAttack rangedAttack;

    /// <summary>From high up he shoots straight, and in an arc from below.</summary>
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

    /// <summary>Outside the walls nobody keeps aiming.</summary>
    public override State? RunCurrentStateCustomUpdate() => idleState.RunCurrentStateCustomUpdate() is { } next && next != idleState ? next : this;

    void Stand()
    {
        archer.Movement.FullStop();
        archer.ClearDestination();
    }
}

/// <summary>Means nobody any harm, and has nothing else to do.</summary>
public sealed class ArcherFriendState : State
{
    public override State RunCurrentState() => this;
}
