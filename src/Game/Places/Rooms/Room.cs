namespace Fenholt.Places;

/// <summary>A place with a door of its own; nobody in it walks beyond its ends.</summary>
public class Room : Component
{
    const float Endless = 999999;

    public Collider? roomCollider;

    /// <summary>Where one comes in, and gets out again.</summary>
    public Door Door = null!;
    public VirtualCamera Camera = null!;

    public Collider? RoomCollider => roomCollider;
    public virtual float MinX => roomCollider?.Bounds.MinX ?? -Endless;
    public virtual float MaxX => roomCollider?.Bounds.MaxX ?? Endless;

    public virtual bool Holds(Player hero) => hero.InDungeon && hero.Position.X >= MinX - 1 && hero.Position.X <= MaxX + 1;
}
