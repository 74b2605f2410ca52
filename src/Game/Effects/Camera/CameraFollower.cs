namespace Fenholt.Effects;

/// <summary>Keeps its object at the position and rotation of its target.</summary>
public sealed class CameraFollower : Component
{
    public Transform Target { get; set; } = null!;

    protected override void OnFirstRun() => Follow();
    protected override void OnLateFrame() => Follow();

    void Follow() => (Transform.Position, Transform.Rotation) = (Target.Position, Target.Rotation);
}

public sealed class ChangePosition : Component
{
    public required Transform targetPosition;

    public void SetPosition() => Position = targetPosition.Position;
}
