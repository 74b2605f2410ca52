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

    public virtual bool Holds(Player hero) => hero.InDungeon && hero.Position.X >= MinX - 1 && hero.Position.X <= MaxX + 1;
}
