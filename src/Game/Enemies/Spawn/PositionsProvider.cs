namespace Fenholt.Enemies;

/// <summary>Finds free positions for new objects.</summary>
public abstract class PositionsProvider : Component
{
    public abstract float YSpawnPosition { get; }
    public abstract float ZSpawnPosition { get; }

    /// <summary>Returns one position for each new object, in the same order.</summary>
    public abstract List<Vector3> CalculatePositions(List<SegmentProvider> newPositionRecipients, List<SegmentProvider> alreadyPlacedObstacles);
}
