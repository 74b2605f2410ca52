namespace Fenholt.Places;

/// <summary>Keeps whoever belongs to a room inside it.</summary>
public sealed class BoundsSetter : Component
{
    Room _room = null!;

    [Inject]
    public void Construct(Room room) => _room = room;

    // Once it stands in the room: whoever wakes up is bound to nothing. It may come out of the wall.
    protected override void OnFirstRun() =>
        Object.GetBelow<Movement>(includeInactive: true)?.SetBounds(MathF.Min(_room.MinX, Position.X), MathF.Max(_room.MaxX, Position.X));
}
