namespace Fenholt.Buildings;

/// <summary>Where one unit stands while it works.</summary>
public sealed class StayPoint : Component
{
    public bool occupied;

    public bool Occupied => occupied;
    public Vector3 GetPosition => Position;

    public void Occupie() => occupied = true;
    public void Free() => occupied = false;
}
