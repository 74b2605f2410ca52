namespace Fenholt.Units;

/// <summary>Where a pig has been told to work, and its own place there once it has one.</summary>
public sealed class Job(InteractionZone zone, StayPoint? place = null)
{
    public InteractionZone Zone => zone;
    public StayPoint? Place => place;
}
