/*
 * Creates its markers in CreatePath, and UpdatePath then only moves and scales them. Until
 * CreatePath has run there are no markers, and an update does nothing. The two view methods change
 * the opacity, independently of enableTrajectory, which switches the parent object.
 */
namespace Fenholt.Actors;

/// <summary>Shows the expected path of a shot as a row of markers.</summary>
public sealed class PredictionTrajectory : Component, IViewChangable
{
    public required Template pointTemplate;
    public required Transform trajectoryParent;
    public int numberOfPoints;
    public float timeMagnifier;
    public float scaleMagnifier;

    readonly List<SpriteRenderer> _points = [];
    Vector3 _defaultScale = Vector3.One;

    public void CreatePath()
    {
        for (var i = 0; i < numberOfPoints; i++)
        {
            var point = Object.Scene!.Create(pointTemplate, Position, parent: trajectoryParent);
            _defaultScale = point.Transform.LocalScale;
            _points.Add(point.Require<SpriteRenderer>());
        }
    }

    public void UpdatePath(Transform startPoint, float force)
    {
        for (var i = 0; i < _points.Count; i++)
        {
            var time = timeMagnifier * i;
            // With force 10 and timeMagnifier 0.1, marker 3 stands for time 0.3: 3 units along the
            // start direction plus 0.045 times gravity.
            var way = startPoint.Right * (force * time) + PhysicsWorld.Gravity * (time * time / 2);
            _points[i].Position = (startPoint.Position + way) with { Z = 0 };
            // With scaleMagnifier 0.1, marker 3 has 70% of its size, and marker 10 would have
            // none.
            _points[i].Transform.LocalScale = _defaultScale * (1 - scaleMagnifier * i);
        }
    }

    public void enableTrajectory(bool enable) => trajectoryParent.Object.SetActive(enable);

    public void OnPreview() => SetAlpha(0);
    public void OnDev() => SetAlpha(1);

    void SetAlpha(float alpha)
    {
        foreach (var point in _points) point.Color = point.Color.WithAlpha(alpha);
    }
}
