namespace Fenholt.Enemies;

/// <summary>A place underground; nobody in it walks beyond its ends.</summary>
public class Room : Component
{
    public Collider roomCollider = null!;

    public virtual float MinX => roomCollider.Bounds.MinX;
    public virtual float MaxX => roomCollider.Bounds.MaxX;
}
