namespace Fenholt.Places;

/// <summary>Keeps a character inside the room to which it belongs.</summary>
public sealed class BoundsSetter : Component
{
    Room _room = null!;

    [Inject]
    public void Construct(Room room) => _room = room;

    // Not in OnCreated, because Movement resets its bounds there. Includes the current position, because the character may start inside a wall.
    protected override void OnFirstRun() =>
        Object.GetBelow<Movement>(includeInactive: true)?.SetBounds(MathF.Min(_room.MinX, Position.X), MathF.Max(_room.MaxX, Position.X));
}
