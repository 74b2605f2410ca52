namespace Fenholt.Actors;

/// <summary>Draws the string of a bow as a line through the given points.</summary>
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
