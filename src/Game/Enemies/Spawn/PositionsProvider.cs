namespace Fenholt.Enemies;

/// <summary>Finds free places for objects that are still to come.</summary>
public abstract class PositionsProvider : Component
{
    public abstract float YSpawnPosition { get; }
    public abstract float ZSpawnPosition { get; }

    /// <summary>One position for each newcomer, in their order.</summary>
    public abstract List<Vector3> CalculatePositions(List<SegmentProvider> newPositionRecipients, List<SegmentProvider> alreadyPlacedObstacles);
}
