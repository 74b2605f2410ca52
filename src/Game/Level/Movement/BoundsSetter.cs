using Fenholt.Enemies;

namespace Fenholt.Level;

/// <summary>Keeps whoever belongs to a room inside it.</summary>
public sealed class BoundsSetter : Component
{
    [Inject]
    public void Construct(Room room) => Object.GetBelow<Movement>(includeInactive: true)?.SetBounds(room.MinX, room.MaxX);
}
