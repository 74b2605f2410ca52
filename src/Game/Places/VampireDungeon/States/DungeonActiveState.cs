namespace Fenholt.Places;

/// <summary>The fight in the crypt, as long as a vampire stands.</summary>
public sealed class DungeonActiveState : State
{
    public DungeonVampireLayState _vampireLayState = null!;
    public required VampireDungeonContext _dungeonContext;

    public override State RunCurrentState()
    {
        foreach (var vampire in _dungeonContext.Vampires)
            if (vampire.VampireState == VampireState.Live)
                return this;
        return _vampireLayState;
    }
}
