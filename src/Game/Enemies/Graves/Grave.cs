namespace Fenholt.Enemies;

public enum GraveType { ZombieGrave, JuggernautGrave }

/// <summary>A place from which enemies climb out at night.</summary>
public sealed class Grave : Component
{
    public DamageableObject damageableObject = null!;
    public SegmentProvider segmentProvider = null!;
    public GraveType graveType;

    public DamageableObject DamageableObject => damageableObject;

    /// <summary>The ground that it takes up.</summary>
    public SegmentProvider SegmentProvider => segmentProvider;
}
