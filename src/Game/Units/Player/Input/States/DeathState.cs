namespace Fenholt.Units;

/// <summary>The hero is dead and cannot be controlled.</summary>
public sealed class DeathState : State
{
    public override State? RunCurrentState() => null;
}
