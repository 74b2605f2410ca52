namespace Fenholt.Practice;

/// <summary>Shoots arrows, each with a slightly different speed.</summary>
public sealed class ShootArrow : Component
{
    public required Template arrowTemplate;

    /// <summary>If set, its arrows are used first.</summary>
    public ArrowPool? sheaf;
    public float Force { get; set; } = 17;
    public float scatterValue = 0.5f;

    public ArrowHolder? arrow { get; private set; }

    public void Shoot(Transform initialPos)
    {
        arrow = sheaf?.TakeArrow(initialPos) ?? Object.Scene!.Create(
            arrowTemplate, initialPos.Position, initialPos.Rotation).Require<ArrowHolder>();
        arrow.rigidBody.IsKinematic = false;
        arrow.rigidBody.Velocity = initialPos.Right * (Force + World.Random.Range(-scatterValue, scatterValue));
    }
}
