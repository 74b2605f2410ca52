/*
 * Steers Movement towards currentPoint in each frame, and lets its arrival event choose the next
 * point.
 */
namespace Fenholt.Actors;

/// <summary>Walks from point to point in an endless loop.</summary>
public sealed class Patrolling : Component
{
    public Transform[] points = [];
    public Transform? currentPoint;

    Movement _move = null!;

    protected override void OnCreated() => _move = Require<Movement>();
    protected override void OnEnabled() => _move.OnReachedDestination.AddListener(GoOn);
    protected override void OnDisabled() => _move.OnReachedDestination.RemoveListener(GoOn);

    protected override void OnFrame()
    {
        if (points.Length > 0) _move.MoveTo((currentPoint ??= points[0]).Position, freezeRotation: false);
    }

    void GoOn()
    {
        // With three points, index 2 leads to 3 % 3 = 0. A point not in the array gives -1, and so
        // also the first.
        if (points.Length > 0) currentPoint = points[(Array.IndexOf(points, currentPoint) + 1) % points.Length];
    }
}
