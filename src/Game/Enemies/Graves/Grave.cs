namespace Fenholt.Enemies;

public enum GraveType { ZombieGrave, JuggernautGrave }

/// <summary>A place from which enemies climb out at night.</summary>
public sealed class Grave : Component
{
    public DamageableObject DamageableObject { get; set; } = null!;
    /// <summary>The ground that it occupies.</summary>
    public SegmentProvider SegmentProvider { get; set; } = null!;
    public GraveType graveType;
}
