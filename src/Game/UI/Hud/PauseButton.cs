namespace Fenholt.UI;

/// <summary>Opens the pause menu.</summary>
public sealed class PauseButton : PlayerInputButton
{
    protected override void Press(PlayerInput input) => input.OpenMenu();
}
