namespace Fenholt.Scenes;

/// <summary>Cheats for developers. Their panel opens when the code is entered.</summary>
static class CheatsPanel
{
    /// <summary>These keys have no function in the game.</summary>
    static readonly Key[] s_code = [Key.T, Key.H, Key.O, Key.R, Key.N];

    static readonly Key[] s_gamepadCode =
        [Key.GamepadLeftStick, Key.GamepadLeftStick, Key.GamepadRightStick, Key.GamepadRightStick, Key.GamepadLeftStick, Key.GamepadRightStick];

    public static SceneObject Build(params IEnumerable<Component> cheats)
    {
        var panel = new CheatsView { Enabled = false, order = ScreenOrder.Program };
        return new("Cheats")
        {
            Components =
            {
                panel, new CheatsInstaller(),
                new NewInputCheatsViewCodeActivator { _cheatCode = s_code, _cheatsViewControler = panel },
                new OldInputCheatsViewCodeActivator { _cheatCode = s_gamepadCode, _cheatsViewControler = panel },
                cheats,
            },
        };
    }
}
