namespace Fenholt.Units;

/// <summary>There is nobody left to steer.</summary>
public sealed class DeathState : State
{
    public override State? RunCurrentState() => null;
}
