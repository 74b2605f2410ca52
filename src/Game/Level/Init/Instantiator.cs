namespace Fenholt.Level;

/// <summary>Creates a copy of a template, for scene events.</summary>
public sealed class Instantiator : Component
{
    public required Template obj;

    /// <summary>If null, the copy gets the position and rotation of this object.</summary>
    public Transform? initialPoint;

    public void InstantiateObject()
    {
        if (initialPoint.Alive()) Object.Scene!.Create(obj, initialPoint.Position);
        else Object.Scene!.Create(obj, Position, Transform.Rotation);
    }
}
