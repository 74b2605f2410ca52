namespace Fenholt.Practice;

/// <summary>Sends an arrow on its way, each a little faster or slower than the last.</summary>
public sealed class ShootArrow : Component
{
    public required Template arrowTemplate;

    /// <summary>Its arrows are shot first.</summary>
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
