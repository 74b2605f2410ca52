namespace Fenholt.Buildings;

/// <summary>The place where one unit stands while it works.</summary>
public sealed class StayPoint : Component
{
    public bool Occupied { get; private set; }

    public void Occupie() => Occupied = true;
    public void Free() => Occupied = false;
}
