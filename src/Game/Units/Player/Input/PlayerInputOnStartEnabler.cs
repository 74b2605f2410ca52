namespace Fenholt.Units;

/// <summary>Ignores the keys until the scene has started.</summary>
public sealed class PlayerInputOnStartEnabler : Component
{
    protected override void OnFirstRun() => Require<PlayerInput>().Enabled = true;
}
