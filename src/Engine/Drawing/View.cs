using System.Numerics;

namespace Fenholt.Engine;

/// <summary>What the camera sees in this frame.</summary>
public readonly record struct View(Matrix4x4 ToScreen)
{
    /// <summary>From -1 to 1 across the screen.</summary>
    public Vector2 Project(Vector3 point)
    {
        var at = Vector3.Transform(point, ToScreen);
        return new Vector2(at.X, at.Y) / at.Z;
    }

    public bool Sees(in Bounds bounds, float z)
    {
        var a = Vector3.Transform(new Vector3(bounds.MinX, bounds.MinY, z), ToScreen);
        var b = Vector3.Transform(new Vector3(bounds.MaxX, bounds.MaxY, z), ToScreen);
        // True unless it is behind the camera or completely beyond one side of the screen.
        return (a.Z > 0 || b.Z > 0)
            && (a.X > -a.Z || b.X > -b.Z) && (a.X < a.Z || b.X < b.Z)
            && (a.Y > -a.Z || b.Y > -b.Z) && (a.Y < a.Z || b.Y < b.Z);
    }
}
