namespace Fenholt.UI;

/// <summary>Stops the game.</summary>
public sealed class PauseButton : PlayerInputButton
{
    protected override void Press(PlayerInput input) => input.OpenMenu();
}
