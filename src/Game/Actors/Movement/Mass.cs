namespace Fenholt.Actors;

/// <summary>From 1 to 100: how little a blow moves a character.</summary>
public sealed class Mass : Component
{
    public float ObjectMass { get; set; } = 1;
}
