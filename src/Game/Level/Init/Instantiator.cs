namespace Fenholt.Level;

/// <summary>Lets a scene's wiring put a copy of a template into the scene.</summary>
public sealed class Instantiator : Component
{
    public required Template obj;

    /// <summary>None: this object itself, with its turn.</summary>
    public Transform? initialPoint;

    public void InstantiateObject()
    {
        if (initialPoint.Alive()) Object.Scene!.Create(obj, initialPoint.Position);
        else Object.Scene!.Create(obj, Position, Transform.Rotation);
    }
}
