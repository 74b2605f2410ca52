/*
 * Derives the current device from the name sent with each input action, then sets the matching
 * language variant, and raises the event last, so that listeners already find both updated.
 */
namespace Fenholt.UI;

public enum InputDevice { Keyboard_QWERTY, Keyboard_AZERTY, Joystick }

/// <summary>Knows which device the player uses, and notifies components that show its keys. It exists as long as the program.</summary>
public sealed class AdapterContext : Component
{
    public event Action<InputDevice>? OnDeviceChanged;

    public InputDevice CurrentInputDevice { get; private set; }

    protected override void OnFirstRun() => World.Input.ActionPerformed += Notice;
    protected override void OnDestroyed() => World.Input.ActionPerformed -= Notice;

    void Notice(string device)
    {
        // A mouse counts as the keyboard, and LabelOfA then decides the layout: "Q" gives AZERTY,
        // another label QWERTY. Without a label nothing changes.
        if (device is not ("Keyboard" or "Mouse")) CurrentInputDevice = InputDevice.Joystick;
        else if (World.Input.LabelOfA is { } label) CurrentInputDevice = label == "Q" ? InputDevice.Keyboard_AZERTY : InputDevice.Keyboard_QWERTY;
        else return;
        World.Language = World.Language.On(CurrentInputDevice switch
        {
            InputDevice.Joystick => "gamepad",
            InputDevice.Keyboard_AZERTY => "azerty",
            _ => "",
        });
        OnDeviceChanged?.Invoke(CurrentInputDevice);
    }
}
