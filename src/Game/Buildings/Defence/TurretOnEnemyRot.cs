/*
 * Compares the target's X with the turret's own and mirrors the parent transform by an X scale of
 * -1 or 1. At equal X the figure keeps its side.
 */
namespace Fenholt.Buildings;

/// <summary>Turns a turret's figure towards its target.</summary>
public sealed class TurretOnEnemyRot : Component
{
    public required Transform parentTransform;

    public void Check(Transform obj) => RotateTowards(obj.Position);

    public void RotateTowards(Vector3 position)
    {
        if (position.X < Position.X) RotateLeft();
        else if (position.X > Position.X) RotateRight();
    }

    public void RotateLeft() => Face(-1);
    public void RotateRight() => Face(1);

    void Face(int side) => parentTransform.LocalScale = parentTransform.LocalScale with { X = side };
}
