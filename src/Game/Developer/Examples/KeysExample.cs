namespace Fenholt.Developer;

/// <summary>What the player can press.</summary>
public sealed class KeysExample : Component
{
    [Inject] PlayerControls _controls = null!;

    [ButtonMethod("Log which keys do what")]
    public void LogKeys()
    {
        foreach (var control in _controls.Presses) Log.Info($"{control.ActionName}: {string.Join(", ", control.Keys)}");
    }
}
