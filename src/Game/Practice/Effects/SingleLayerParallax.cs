namespace Fenholt.Practice;

/// <summary>Moves objects along with another one, each a little less than the previous one.</summary>
public sealed class SingleLayerParallax : Component
{
    const float Decrement = 0.1f;

    public required Transform follow;

    /// <summary>The objects to move. All children are added at the start.</summary>
    public List<Transform> mountainsParents = [];
    public float speed = 0.85f;

    Vector3 _previousPosition;

    protected override void OnFirstRun()
    {
        mountainsParents.AddRange(Transform.Children);
        _previousPosition = follow.Position;
    }

    protected override void OnPhysicsStep()
    {
        var way = follow.Position - _previousPosition;
        if (!follow.Position.IsSameAs(_previousPosition))
            for (var i = 0; i < mountainsParents.Count; i++)
                mountainsParents[i].Position += way * (speed - i * Decrement);
        _previousPosition = follow.Position;
    }
}
