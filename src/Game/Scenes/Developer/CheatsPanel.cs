namespace Fenholt.Scenes;

/// <summary>What a developer can do to a scene. Whoever does not know the code never sees any of it.</summary>
static class CheatsPanel
{
    /// <summary>None of these keys does anything in play.</summary>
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
