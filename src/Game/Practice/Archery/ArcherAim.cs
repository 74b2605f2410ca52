namespace Fenholt.Practice;

/// <summary>Turns a bow so that its arrow hits a target, shows the expected path, and leans the archer accordingly.</summary>
public sealed class ArcherAim : Component
{
    const float HalfTurn = 180, FullTurn = 360, OtherAim = 5;

    public required Transform InitialPoint { get; set; }
    public required ShootArrow shootArrow;
    public required PredictionTrajectory trajectory;

    /// <summary>Null for a bow on a stand, which has no archer.</summary>
    public RigPart? rotationBone;
    public ArcherAnimationController? archerAnimationController;

    /// <summary>The fraction of the aiming angle by which the archer leans, limited by the two angles below.</summary>
    public float rotationPercent;
    public float minAngle = -15, maxAngle = 15;
    public float angleOffset;
    public float rotationTime = 0.4f;
    public bool IsHighArc { get; set; }
    public bool canRotateBone;

    Transform? _target;
    float _offset, _counterOffset, _predictedAngle, _goal, _secondsToTurn;

    public bool SeeEnemy => _target.Alive() && _target.Object.ActiveInHierarchy;
    public float Angle { get; private set; }
    public float clampedAngle { get; private set; }
    public MovementDirection direction { get; private set; } = MovementDirection.Right;

    public Enemy? spottedEnemy() => SeeEnemy ? _target!.Object.Get<Enemy>() : null;

    protected override void OnCreated() => (_offset, _counterOffset) = (angleOffset, angleOffset - HalfTurn);

    protected override void OnFirstRun()
    {
        trajectory.CreatePath();
        trajectory.enableTrajectory(SeeEnemy);
    }

    protected override void OnFrame()
    {
        Turn(World.Time.Delta);
        InitialPoint.Angle = Angle;
        trajectory.UpdatePath(InitialPoint, shootArrow.Force);
        if (canRotateBone) LeanBone();
    }

    public void SetEnemy(Enemy enemy) => SetTarget(enemy.Transform);

    public void SetTarget(Transform target)
    {
        _target = target;
        trajectory.enableTrajectory(true);
    }

    public void ClearEnemy()
    {
        _target = null;
        trajectory.enableTrajectory(false);
    }

    public void SmoothRotate()
    {
        if (SeeEnemy)
        {
            Ballistics.CalculateAngle(InitialPoint.Position, _target!.Position, shootArrow.Force, out var angle, IsHighArc);
            Angle = angle;
        }
        // Otherwise an aim slightly downward would turn almost all the way round.
        TurnTo(Angle > HalfTurn + HalfTurn / 2 ? Angle - FullTurn : Angle);
    }

    public void SmoothRotateDefault() => TurnTo(direction == MovementDirection.Left ? HalfTurn : 0);
    public void SmoothRotateToZero() => TurnTo(0);

    /// <summary>Turns the archer to the side at which he aims.</summary>
    public void ChangeOrientation()
    {
        var isLeft = Angle is > HalfTurn / 2 and < HalfTurn + HalfTurn / 2;
        direction = isLeft ? MovementDirection.Left : MovementDirection.Right;
        angleOffset = isLeft ? _counterOffset : _offset;
        rotationPercent = MathF.Abs(rotationPercent) * (isLeft ? -1 : 1);
        if (Transform.Parent is { } archer) archer.LocalScale = new(isLeft ? -1 : 1, 1, 1);
    }

    public void ChangeArc(bool isHigh) => IsHighArc = isHigh;
    public void SetCanRotateBone(bool value) => canRotateBone = value;

    public void SetLean()
    {
        if (IsHighArc) archerAnimationController?.LeanBack(true);
        else archerAnimationController?.LeanForward(true);
    }

    public void LeanToDefault()
    {
        archerAnimationController?.LeanBack(false);
        archerAnimationController?.LeanForward(false);
    }

    void TurnTo(float angle)
    {
        // Called in every frame. Small changes, such as those of a walking target, do not restart the turn.
        if (MathF.Abs(angle - _goal) > OtherAim) _secondsToTurn = rotationTime;
        _goal = angle;
    }

    void Turn(float seconds)
    {
        _predictedAngle = _secondsToTurn > seconds ? float.Lerp(_predictedAngle, _goal, seconds / _secondsToTurn) : _goal;
        _secondsToTurn -= seconds;
    }

    void LeanBone()
    {
        clampedAngle = Ballistics.ClampAngle((angleOffset + _predictedAngle) * rotationPercent, minAngle, maxAngle);
        rotationBone?.Angle = clampedAngle;
    }
}
