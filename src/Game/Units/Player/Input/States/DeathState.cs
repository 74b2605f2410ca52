using Fenholt.Level;

namespace Fenholt.Characters.PlayerCharacter.InputStates;

/// <summary>There is nobody left to steer.</summary>
public sealed class DeathState : State
{
    public override State? RunCurrentState() => null;
}
