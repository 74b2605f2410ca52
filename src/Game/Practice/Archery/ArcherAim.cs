namespace Fenholt.Practice;

/// <summary>Turns a bow so that its arrow will come down on a target, and shows the way it will take.</summary>
public sealed class ArcherAim : Component
{
    public required Transform initialPoint;
    public required ShootArrow shootArrow;
    public required PredictionTrajectory trajectory;
    public float rotationTime = 0.4f;

    Transform? _target;

    public void SetTarget(Transform target)
    {
        _target = target;
        trajectory.enableTrajectory(true);
        SmoothRotate();
    }

    public void ClearTarget()
    {
        _target = null;
        trajectory.enableTrajectory(false);
    }

    /// <summary>Nothing is turned where no arrow can reach.</summary>
    public void SmoothRotate()
    {
        if (_target is null || !Ballistics.CalculateAngle(initialPoint.Position, _target.Position, shootArrow.Force, out var angle, isHigh: false)) return;
        World.Tweens.Run(this, initialPoint.Angle, angle, rotationTime, now => initialPoint.Angle = now);
    }

    protected override void OnFirstRun()
    {
        trajectory.CreatePath();
        if (_target is null) trajectory.enableTrajectory(false);
    }

    protected override void OnFrame() => trajectory.UpdatePath(initialPoint, shootArrow.Force);
}
