/*
 * Turns a wanted direction into motion along X. GoLeft, GoRight and Stop set Direction, and MoveTo
 * chooses the way to a point; OnPhysicsStep then lets UpdateSpeed change the signed speed, moves
 * the character by it and clamps it to minX and maxX. Arrivals at a point, near a followed target
 * or at a bound run through FullStopWithoutTriggeringStop, which raises the arrival events and
 * zeroes the speed. Sprinting changes MaxSpeed itself and is passed on to the squad, so the order
 * of speed changes matters.
 */
namespace Fenholt.Actors;

public enum MovementDirection { Left, Right, Stand }
public enum LookDirection { L, R, Default }

/// <summary>
/// Moves a character along the strip. Its owner only sets the direction. Each physics step turns this into a speed, and keeps the character inside
/// its bounds and at its height.
/// </summary>
public sealed class Movement : Component
{
    const float _FLOAT_COMPARE_TOLERANCE = 0.01f;
    const float _MIN_DISTANCE_TO_POINT = 0.1f;
    const float FollowSlack = 0.4f;
    const float MapLeft = -650;
    const float MapRight = 670;

    /// <summary>
    /// The sign of the X scale is the facing, which KnockBack uses for its direction. Turning
    /// replaces the whole scale, so any other size is lost.
    /// </summary>
    static readonly Vector3 s_facingRight = new(1, 1, 1);
    static readonly Vector3 s_facingLeft = new(-1, 1, 1);

    public readonly SceneEvent OnReachedDestination = [];
    public readonly SceneEvent<UnitObject?> OnReachedDestinationRec = [];
    public readonly SceneEvent onMoveLeft = [];
    public readonly SceneEvent onMoveRight = [];
    public readonly SceneEvent onStop = [];
    public readonly SceneEvent onSprint = [];
    public readonly SceneEvent onUnSprint = [];

    public float minX = MapLeft;
    public float maxX = MapRight;
    public float MaxSpeed { get; set; }
    public float speedMagnifier = 1;
    public float Acceleration { get; set; }
    public float deceleration;
    public bool setUnboundedOnEnable = true;
    public bool useTransformValue;
    public float YOffset { get; set; }
    public float speed;

    UnitObject? _unit;
    /// <summary>
    /// The defaults are the values at creation. Later setters do not change them, and
    /// SetValuesToDefault returns to them.
    /// </summary>
    float _defaultSpeed;
    float _defaultMagnifier;
    float _defaultAcceleration;
    float _defaultDeceleration;
    bool _followingTarget;

    public BlockDirection BlockDirection { get; set; }

    /// <summary>Raised once, at the next arrival.</summary>
    public event Action? OnReachedDestinationOneShot;

    public float CurrentSpeed => MathF.Abs(speed);
    public MovementDirection Direction { get; private set; } = MovementDirection.Stand;
    /// <summary>
    /// Set in UpdateSpeed when the character speeds up, so it follows the walk and not the facing,
    /// which freezeRotation can hold.
    /// </summary>
    public LookDirection lookDirection { get; private set; } = LookDirection.Default;
    public bool IsSprinting { get; private set; }

    protected override void OnCreated()
    {
        SetBoundsUnlimited();
        _unit = Object.GetBelow<UnitObject>(includeInactive: true);
        (_defaultSpeed, _defaultMagnifier) = (MaxSpeed, speedMagnifier);
        (_defaultAcceleration, _defaultDeceleration) = (Acceleration, deceleration);
    }

    protected override void OnEnabled()
    {
        // Bounds given while the component was disabled are lost here unless setUnboundedOnEnable
        // is off.
        if (setUnboundedOnEnable) SetBoundsUnlimited();
        if (useTransformValue) YOffset = Position.Y;
    }

    protected override void OnPhysicsStep()
    {
        UpdateSpeed(World.Time.Delta);
        var position = Position;
        var x = Math.Clamp(position.X + speed * World.Time.Delta, minX, maxX);
        // The height is overwritten in each step, so whatever moves the character vertically must
        // disable this component first, as Leap does.
        Position = new Vector3(x, YOffset, position.Z);
        // Standing within 0.01 of a bound counts as an arrival in each step, so listeners must
        // bear repeated calls.
        if (MathF.Abs(x - minX) < _FLOAT_COMPARE_TOLERANCE || MathF.Abs(x - maxX) < _FLOAT_COMPARE_TOLERANCE) FullStop();
    }

    public void GoRight() => GoRight(freezeRotation: false);
    public void GoLeft() => GoLeft(freezeRotation: false);

    public void GoRight(bool freezeRotation)
    {
        if (!freezeRotation) RotateRight();
        Direction = MovementDirection.Right;
        onMoveRight.Invoke();
    }

    public void GoLeft(bool freezeRotation)
    {
        if (!freezeRotation) RotateLeft();
        Direction = MovementDirection.Left;
        onMoveLeft.Invoke();
    }

    /// <summary>The character slows down gradually.</summary>
    public void Stop()
    {
        Direction = MovementDirection.Stand;
        onStop.Invoke();
    }

    /// <summary>
    /// With false nothing happens at all. With true the character stops without gliding, and no
    /// arrival is reported.
    /// </summary>
    public void Stop(bool zeroSpeed)
    {
        if (!zeroSpeed) return;
        Stop();
        speed = 0;
    }

    public void FullStop()
    {
        FullStopWithoutTriggeringStop();
        onStop.Invoke();
    }

    public void FullStopWithoutTriggeringStop()
    {
        OnReachedDestination.Invoke();
        var once = OnReachedDestinationOneShot;
        // Cleared before the call, so that a handler can subscribe again for the next arrival.
        OnReachedDestinationOneShot = null;
        once?.Invoke();
        OnReachedDestinationRec.Invoke(_unit);
        // Set after the events, so a direction that a listener chooses is overwritten. Listeners
        // should change the goal and let the next MoveTo set out, as Patrolling does.
        Direction = MovementDirection.Stand;
        speed = 0;
    }

    /// <summary>Walks to a point. The owner calls this at each of its updates.</summary>
    public void MoveTo(Vector3 position, bool freezeRotation)
    {
        var way = WayTo(position);
        // At most 0.1 away counts as arrived. FullStop sets Stand, so further calls at the same
        // point report nothing.
        if (MathF.Abs(way) > _MIN_DISTANCE_TO_POINT) GoTowards(way, freezeRotation);
        else if (Direction != MovementDirection.Stand) FullStop();
    }

    /// <summary>Follows a target at a distance.</summary>
    public void MoveTo(Vector3 position, float distance, bool freezeRotation)
    {
        var way = WayTo(position);
        // With a distance of 2, the character walks while the target is more than 2.4 away. The
        // flag makes the stop happen once, and onStop is not raised for it.
        if (MathF.Abs(way) > distance + FollowSlack)
        {
            GoTowards(way, freezeRotation);
            _followingTarget = true;
        }
        else if (_followingTarget)
        {
            FullStopWithoutTriggeringStop();
            _followingTarget = false;
        }
    }

    public void Sprint()
    {
        // Without this check a second call would multiply the speed again.
        if (IsSprinting) return;
        IsSprinting = true;
        onSprint.Invoke();
        MaxSpeed *= speedMagnifier;
        ForSquad(static movement => movement.Sprint());
    }

    public void UnSprint()
    {
        if (!IsSprinting) return;
        IsSprinting = false;
        onUnSprint.Invoke();
        // Undoes Sprint only if speedMagnifier is unchanged since then and not zero: 4 times 1.5
        // is 6, and 6 divided by 1.5 is 4.
        MaxSpeed /= speedMagnifier;
        ForSquad(static movement => movement.UnSprint());
    }

    public void InheritSpeedFrom(Movement other)
    {
        // The sprint state must come first, because switching it changes MaxSpeed. The copied
        // MaxSpeed already contains the other's sprint, and the copied magnifier lets a later
        // UnSprint take it out again.
        if (other.IsSprinting) Sprint();
        else UnSprint();
        (MaxSpeed, speedMagnifier) = (other.MaxSpeed, other.speedMagnifier);
        (Acceleration, deceleration) = (other._defaultAcceleration, other._defaultDeceleration);
    }

    public void SetValuesToDefault()
    {
        // Must come before the defaults are restored, or it would divide the default speed.
        UnSprint();
        (MaxSpeed, speedMagnifier) = (_defaultSpeed, _defaultMagnifier);
        (Acceleration, deceleration) = (_defaultAcceleration, _defaultDeceleration);
    }

    /// <summary>The next step limits the speed to the maximum, however strong the force is.</summary>
    public void KnockBack(float force, Vector3 direction) => speed = direction.X * force;

    /// <summary>
    /// Left must not exceed right, because Math.Clamp throws when its limits are reversed.
    /// </summary>
    public void SetBounds(float left, float right) => (minX, maxX) = (left, right);
    public void SetBoundsUnlimited() => SetBounds(MapLeft, MapRight);
    public void SetMaxSpeed(float value) => MaxSpeed = value;
    public void SetAcceleration(float value) => Acceleration = value;
    public void SetYOffset(float value) => YOffset = value;
    public void SetDirection(MovementDirection value) => Direction = value;
    public void SetDefaultZ() => Position = Position with { Z = 0 };

    /// <summary>Whether the character has reached its bounds in this direction.</summary>
    public bool IsAtEnd(float way) => way > 0 ? Position.X >= maxX : Position.X <= minX;

    /// <summary>Cached for events, because a whole line is sent to its places again and again in a fight.</summary>
    public Action TurnRight => field ??= RotateRight;
    public Action TurnLeft => field ??= RotateLeft;

    public void RotateRight() => Transform.LocalScale = s_facingRight;
    public void RotateLeft() => Transform.LocalScale = s_facingLeft;

    public void RotateTowards(Vector3 position, bool freeze = false) => Face(position.X - Position.X, freeze);

    /// <summary>Without another object, the character keeps its direction.</summary>
    public void RotateTowards(SceneObject? other)
    {
        if (other.Alive()) RotateTowards(other.Transform.Position);
    }

    public void RotateAgainst(Vector3 position, bool freeze = false) => Face(Position.X - position.X, freeze);

    void Face(float way, bool freeze)
    {
        // A point straight above or below gives no side, so the facing stays.
        if (freeze || way == 0) return;
        if (way > 0) RotateRight();
        else RotateLeft();
    }

    // Characters must not run on the spot at the end of a room.
    float WayTo(Vector3 position) => Math.Clamp(position.X, minX, maxX) - Position.X;

    void GoTowards(float way, bool freezeRotation)
    {
        if (way > 0) GoRight(freezeRotation);
        else if (way < 0) GoLeft(freezeRotation);
    }

    void UpdateSpeed(float dt)
    {
        // A turn uses Acceleration all the way through zero, not deceleration. At full speed with
        // no block, no branch applies and the speed is kept. A block on the walking side leads to
        // SlowDown.
        if (Direction == MovementDirection.Right && speed < MaxSpeed && BlockDirection != BlockDirection.Right)
        {
            lookDirection = LookDirection.R;
            speed += Acceleration * dt;
        }
        else if (Direction == MovementDirection.Left && speed > -MaxSpeed && BlockDirection != BlockDirection.Left)
        {
            lookDirection = LookDirection.L;
            speed -= Acceleration * dt;
        }
        else if (Direction == MovementDirection.Stand || BlockDirection != BlockDirection.None)
        {
            SlowDown(dt);
        }
        // Cuts off the overshoot: 3.9 plus 10 times 0.02 is 4.1, which becomes 4 at a MaxSpeed of
        // 4. MaxSpeed must not be negative, or Clamp throws.
        speed = Math.Clamp(speed, -MaxSpeed, MaxSpeed);
    }

    void SlowDown(float dt)
    {
        // Zero is a limit on both sides, so that braking does not turn into motion the other way:
        // 0.1 minus 0.2 gives 0.
        if (speed > 0) speed = Math.Clamp(speed - deceleration * dt, 0, MaxSpeed);
        else if (speed < 0) speed = Math.Clamp(speed + deceleration * dt, -MaxSpeed, 0);
        // Ends a blocked walk by setting Stand. A standing character also comes here in each step,
        // so onStop is raised repeatedly.
        if (speed == 0) Stop();
    }

    void ForSquad(Action<Movement> action)
    {
        // A character without a squad, such as a plain member, has nobody to pass the sprint on
        // to.
        if (Object.GetBelow<RecruitmentSystem>(includeInactive: true) is not { } squad) return;
        foreach (var unit in squad.BackRecruits.Concat(squad.FrontRecruits))
            if (unit.Alive() && unit.Movement.Alive())
                action(unit.Movement);
    }
}
