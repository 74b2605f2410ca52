namespace Fenholt.Units;

/// <summary>The work zone to which a pig was sent, and its place there once it has one.</summary>
public sealed class Job(InteractionZone zone, StayPoint? place = null)
{
    public InteractionZone Zone => zone;
    public StayPoint? Place => place;
}
