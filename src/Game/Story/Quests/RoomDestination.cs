namespace Fenholt.Story;

/// <summary>Leads to a door on the strip, and behind it to a place in the room. If the hero is in another room, it first leads out of that.</summary>
public class RoomDestination : QuestDestination
{
    public required Vector3 door;
    public required Vector3 inside;

    Room? _otherRoom;

    protected Player Player { get; private set; } = null!;
    protected virtual Vector3 Goal => !Player.InDungeon ? door : IsBehindDoor ? inside : WayOut;

    bool IsBehindDoor => inside.X >= Player.movement.minX && inside.X <= Player.movement.maxX;

    Vector3 WayOut
    {
        get
        {
            if (_otherRoom?.Holds(Player) is not true) _otherRoom = Object.Scene!.FindAll<Room>().Find(room => room.Holds(Player));
            return _otherRoom?.Door.Position ?? inside;
        }
    }

    [Inject]
    void Construct(Player player) => Player = player;

    protected override void OnFrame() => Position = Goal;
}
