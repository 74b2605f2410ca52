namespace Fenholt.Effects;

/// <summary>Stands exactly where its target stands.</summary>
public sealed class CameraFollower : Component
{
    public Transform target = null!;

    public Transform Target => target;

    protected override void OnFirstRun() => Follow();
    protected override void OnLateFrame() => Follow();

    void Follow() => (Transform.Position, Transform.Rotation) = (target.Position, target.Rotation);
}

public sealed class ChangePosition : Component
{
    public Transform targetPosition = null!;

    public void SetPosition() => Position = targetPosition.Position;
}
