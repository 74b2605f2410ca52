/*
 * Counts the colliders that overlap a box in each frame and derives CollidedWithObstacle from the
 * count. The enter and exit handlers are empty so that they do not interfere.
 */
namespace Fenholt.Practice;

/// <summary>Searches for obstacles in every frame instead of tracking enters and exits.</summary>
public sealed class CastSpotRange : LightWeightSpotRange
{
    readonly Collider[] _castTargets = new Collider[10];

    public int targetCount { get; private set; }

    protected override void OnTriggerEnter(Collider other) { }
    protected override void OnTriggerExit(Collider other) { }

    protected override void OnFrame()
    {
        // A negative X scale mirrors the offset: 2 at a scale of -1 becomes -2.
        var centre = Position + new Vector3(Box.Center.X * Transform.Scale.X, Box.Center.Y, 0);
        targetCount = World.Physics.OverlapBox(centre, halfExtents: Box.Size, layers, _castTargets, Transform.Angle);
        CollidedWithObstacle = targetCount > 0;
    }
}
