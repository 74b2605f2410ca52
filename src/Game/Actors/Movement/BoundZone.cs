namespace Fenholt.Actors;

/// <summary>A box that stays around its object; things are strewn in it.</summary>
public sealed class BoundZone : Component
{
    public Vector3 size = Vector3.One;

    public Bounds BoundsZone => new(Position, size);
}
