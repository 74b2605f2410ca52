namespace Fenholt.Actors;

/// <summary>From 1 to 100: the higher, the less an attack moves the character.</summary>
public sealed class Mass : Component
{
    public float ObjectMass { get; set; } = 1;
}
