namespace Fenholt.Units;

/// <summary>Nothing that the player presses counts before the scene has started.</summary>
public sealed class PlayerInputOnStartEnabler : Component
{
    protected override void OnFirstRun() => Require<PlayerInput>().Enabled = true;
}
