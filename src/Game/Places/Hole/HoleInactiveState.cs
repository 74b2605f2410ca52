namespace Fenholt.Places;

/// <summary>Nobody is left in the hole today.</summary>
public sealed class HoleInactiveState : State
{
    public override State RunCurrentState() => this;
}
