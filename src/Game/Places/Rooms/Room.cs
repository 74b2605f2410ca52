namespace Fenholt.Places;

/// <summary>A place with its own door. Characters inside cannot walk beyond its ends.</summary>
public class Room : Component
{
    const float Endless = 999999;

    public Collider? RoomCollider { get; set; }

    /// <summary>Used both to enter and to leave.</summary>
    public Door Door = null!;
    public VirtualCamera Camera = null!;

    public virtual float MinX => RoomCollider?.Bounds.MinX ?? -Endless;
    public virtual float MaxX => RoomCollider?.Bounds.MaxX ?? Endless;

    public virtual bool Holds(Player hero) => hero.InDungeon && Spans(hero.Position.X);

    protected bool Spans(float x) => x >= MinX - 1 && x <= MaxX + 1;

    /// <summary>Where a character in a room would come out. The surface directly above may be poisoned.</summary>
    public static float WayUpFrom(Component character)
    {
        var x = character.Position.X;
        var room = character.Object.Scene!.FindAll<Room>(includeInactive: true).Find(room => room is not Exit && room.Spans(x));
        return room?.Door.leadRoom?.Door.Position.X ?? x;
    }
}
