namespace Fenholt.Places;

/// <summary>A place with a door of its own; nobody in it walks beyond its ends.</summary>
public class Room : Component
{
    const float Endless = 999999;

    public Collider? RoomCollider { get; set; }

    /// <summary>Where one comes in, and gets out again.</summary>
    public Door Door = null!;
    public VirtualCamera Camera = null!;

    public virtual float MinX => RoomCollider?.Bounds.MinX ?? -Endless;
    public virtual float MaxX => RoomCollider?.Bounds.MaxX ?? Endless;

    public virtual bool Holds(Player hero) => hero.InDungeon && Spans(hero.Position.X);

    protected bool Spans(float x) => x >= MinX - 1 && x <= MaxX + 1;

    /// <summary>Where somebody comes up who is in a room now. What lies right above him may be poison.</summary>
    public static float WayUpFrom(Component somebody)
    {
        var x = somebody.Position.X;
        var room = somebody.Object.Scene!.FindAll<Room>(includeInactive: true).Find(room => room is not Exit && room.Spans(x));
        return room?.Door.leadRoom?.Door.Position.X ?? x;
    }
}
