namespace Fenholt.Actors;

/// <summary>Draws a bow's string through its ends and the nock.</summary>
public sealed class BowString : Component
{
    public Transform[] points = [];

    LineRenderer _line = null!;
    Vector3[] _pointsPos = [];

    protected override void OnEnabled()
    {
        _line = Require<LineRenderer>();
        _pointsPos = new Vector3[points.Length];
    }

    protected override void OnLateFrame()
    {
        for (var i = 0; i < points.Length; i++) _pointsPos[i] = points[i].Position;
        _line.SetPoints(_pointsPos);
    }
}
