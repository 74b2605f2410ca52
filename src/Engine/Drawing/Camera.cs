using System.Numerics;

namespace Fenholt.Engine;

/// <summary>Looks along the z axis of its object. Of several cameras, the one with the greatest depth is used.</summary>
public sealed class Camera : Component
{
    public const float UsualDistance = 26;

    /// <summary>The vertical angle of view in degrees.</summary>
    public float FieldOfView { get; set; } = 40;
    public float Depth { get; set; }
    public Color Background { get; set; } = Color.Black;

    public float Aspect => World.Drawing.ScreenSize.X / World.Drawing.ScreenSize.Y;
    public View View => new(Projection.Perspective(Transform.ToWorld, FieldOfView, Aspect));

    /// <summary>From 0 to 1 across the screen, starting at the lower left corner. Z is the distance from the camera.</summary>
    public Vector3 WorldToViewport(Vector3 point)
    {
        var at = Vector3.Transform(point, View.ToScreen);
        return new Vector3(at.X / at.Z / 2 + 0.5f, at.Y / at.Z / 2 + 0.5f, at.Z);
    }

    /// <summary>The point at this depth that appears at a position of the screen.</summary>
    public Vector3 ViewportToWorld(Vector2 point, float atZ = 0)
    {
        var slope = 2 * MathF.Tan(FieldOfView * MathF.PI / 360);
        var ray = Vector3.Transform(new Vector3((point.X - 0.5f) * slope * Aspect, (point.Y - 0.5f) * slope, 1), Transform.Rotation);
        var eye = Transform.Position;
        return eye + ray * ((atZ - eye.Z) / ray.Z);
    }

    /// <summary>In pixels from the lower left corner.</summary>
    public Vector2 WorldToScreen(Vector3 point)
    {
        var at = WorldToViewport(point);
        return new Vector2(at.X, at.Y) * World.Drawing.ScreenSize;
    }

    public Vector3 ScreenToWorld(Vector2 point, float atZ = 0) => ViewportToWorld(point / World.Drawing.ScreenSize, atZ);

    /// <summary>The area at this depth that the screen shows.</summary>
    public Rect AreaAt(float z)
    {
        var (low, high) = (ViewportToWorld(Vector2.Zero, z), ViewportToWorld(Vector2.One, z));
        return Rect.Between(new Vector2(low.X, low.Y), new Vector2(high.X, high.Y));
    }

    internal override void JoinSystem(World world) => world.Drawing.Cameras.Add(this);
    internal override void LeaveSystem(World world) => world.Drawing.Cameras.Remove(this);
}
