namespace Fenholt.Units;

/// <summary>The work zone that a pig has been sent to, and its own place there once it has one.</summary>
public sealed class Job(InteractionZone zone, StayPoint? place = null)
{
    public InteractionZone Zone => zone;
    public StayPoint? Place => place;
}
