/*
 * Passes at most one pressed key per frame to a code checker and toggles the panel when the
 * sequence is complete. Subclasses only decide how the key is found.
 */
namespace Fenholt.Developer;

/// <summary>Opens and closes the cheats panel when the code is entered.</summary>
public abstract class CheatsViewCodeActivatorBase<TKeyEnum> : Component
{
    /// <summary>
    /// Handed to the checker in Construct, so it must be set before injection. An empty code never
    /// completes.
    /// </summary>
    public IReadOnlyList<TKeyEnum> _cheatCode = [];
    public required CheatsView _cheatsViewControler;

    CheatCode<TKeyEnum> _cheatCodeChecker = null!;
    IReadOnlyList<ICheatView> _cheatsView = [];

    [Inject]
    public void Construct(IReadOnlyList<ICheatView> cheatsView) => (_cheatCodeChecker, _cheatsView) = (new(_cheatCode), cheatsView);

    protected abstract bool GetCurrentKeyCode(out TKeyEnum key);

    protected override void OnFrame()
    {
        if (GetCurrentKeyCode(out var key) && _cheatCodeChecker.AddKey(key)) Toggle();
    }

    public void Toggle()
    {
        // The panel's own state decides, so the next code is still right if something else has
        // opened or closed it.
        if (_cheatsViewControler.Enabled) _cheatsViewControler.Hide();
        else _cheatsViewControler.Show(_cheatsView);
    }
}

/// <summary>For codes on the keyboard.</summary>
public sealed class NewInputCheatsViewCodeActivator : CheatsViewCodeActivatorBase<Key>
{
    protected override bool GetCurrentKeyCode(out Key key)
    {
        key = World.Input.FirstPressedKey ?? Key.None;
        return key != Key.None;
    }
}

/// <summary>For codes of any keys and buttons, including those of a gamepad.</summary>
public sealed class OldInputCheatsViewCodeActivator : CheatsViewCodeActivatorBase<Key>
{
    static readonly Key[] s_keys = Enum.GetValues<Key>();

    protected override bool GetCurrentKeyCode(out Key key)
    {
        // The first match in the order of the enum's values wins, and other keys pressed in the
        // same frame are ignored.
        foreach (var candidate in s_keys)
        {
            if (!World.Input.IsPressed(candidate)) continue;
            key = candidate;
            return true;
        }
        key = Key.None;
        return false;
    }
}
