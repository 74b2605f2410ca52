namespace Fenholt.Actors;

/// <summary>A box around its object, in which things are placed at random.</summary>
public sealed class BoundZone : Component
{
    public Vector3 size = Vector3.One;

    public Bounds BoundsZone => new(Position, size);
}
