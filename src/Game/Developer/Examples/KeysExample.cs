/*
 * Logs the keys of each control on request and, while watching is on, how long a control was held.
 */
namespace Fenholt.Developer;

/// <summary>Shows how to read the player's controls.</summary>
public sealed class KeysExample : Component
{
    [Inject] PlayerControls _controls = null!;
    bool _isWatching;

    [ButtonMethod("Log which keys do what")]
    public void LogKeys()
    {
        foreach (var control in _controls.Presses) Log.Info($"{control.ActionName}: {string.Join(", ", control.Keys)}");
    }

    [ButtonMethod("Start or stop logging how long keys are held")]
    public void Watch() => _isWatching = !_isWatching;

    protected override void OnFrame()
    {
        // The button only flips the flag; the controls are checked here in each frame, and a line
        // appears upon release.
        if (!_isWatching) return;
        foreach (var control in _controls.Presses)
            if (control.Released) Log.Info($"{control.ActionName} was held for {control.HeldFor:0.00} s");
    }
}
