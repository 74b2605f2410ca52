using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// A flat plane projected to the screen. Pictures are placed on it in its own x and y, so that the perspective of a whole
/// figure or canvas is computed once.
/// </summary>
public readonly struct Surface
{
    // Each holds the values for the vertex shader: x, y, and the distance to divide them by.
    internal readonly Vector4 Origin, Right, Up;

    Surface(Vector4 origin, Vector4 right, Vector4 up) => (Origin, Right, Up) = (origin, right, up);

    /// <param name="toWorld">The pose of the plane.</param>
    /// <param name="toScreen">From <see cref="Projection"/>.</param>
    public static Surface Of(in Matrix4x4 toWorld, in Matrix4x4 toScreen)
    {
        var all = toWorld * toScreen;
        return new Surface(
            new Vector4(all.M41, all.M42, all.M43, 0),
            new Vector4(all.M11, all.M12, all.M13, 0),
            new Vector4(all.M21, all.M22, all.M23, 0));
    }

    /// <summary>A plane on this one that is rotated, scaled and moved.</summary>
    public Surface Then(in Matrix3x2 pose) => new(
        Origin + Right * pose.M31 + Up * pose.M32,
        Right * pose.M11 + Up * pose.M12,
        Right * pose.M21 + Up * pose.M22);

    public Surface MovedBy(float x, float y) => new(Origin + Right * x + Up * y, Right, Up);

    /// <summary>Whether it is neither rotated nor tilted, so that pieces side by side join without a gap.</summary>
    internal bool IsUpright => Right.Y == 0 && Right.Z == 0 && Up.X == 0 && Up.Z == 0;

    /// <summary>The way back from the screen to the plane, as a projective matrix for (x, y, 1).</summary>
    internal Matrix4x4 FromScreen()
    {
        var map = new Matrix4x4(
            Right.X, Right.Y, Right.Z, 0,
            Up.X, Up.Y, Up.Z, 0,
            Origin.X, Origin.Y, Origin.Z, 0,
            0, 0, 0, 1);
        return Matrix4x4.Invert(map, out var inverse) ? inverse : Matrix4x4.Identity;
    }
}

/// <summary>Matrices that convert a point to screen x, screen y and the distance to divide both by.</summary>
public static class Projection
{
    public static Matrix4x4 Perspective(in Matrix4x4 cameraToWorld, float verticalDegrees, float aspect)
    {
        var scale = 1 / MathF.Tan(verticalDegrees * MathF.PI / 360);
        var lens = new Matrix4x4(
            scale / aspect, 0, 0, 0,
            0, scale, 0, 0,
            0, 0, 1, 0,
            0, 0, 0, 0);
        return Matrix4x4.Invert(cameraToWorld, out var toCamera) ? toCamera * lens : lens;
    }

    /// <summary>A flat area of the given size with (0, 0) at its centre.</summary>
    public static Matrix4x4 Flat(float width, float height) => new(
        2 / width, 0, 0, 0,
        0, 2 / height, 0, 0,
        0, 0, 0, 0,
        0, 0, 1, 0);
}
