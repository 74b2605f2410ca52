namespace Fenholt.Actors;

/// <summary>A box around its object, in which other objects are placed at random.</summary>
public sealed class BoundZone : Component
{
    public Vector3 size = Vector3.One;

    public Bounds BoundsZone => new(Position, size);
}
