namespace Fenholt.Graves;

public enum GraveType { ZombieGrave, JuggernautGrave }

/// <summary>A place from which enemies climb out at night.</summary>
public sealed class Grave : Component
{
    public GraveType graveType;
}
