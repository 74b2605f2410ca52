/*
 * Switches three objects by device, first on creation and then through Adapt at each device change
 * while the component is enabled.
 */
namespace Fenholt.Practice;

/// <summary>Shows an object for the current input device.</summary>
public sealed class InputSceneObjectAdapter : InputAdapter
{
    public required SceneObject _qwertyGO;
    public required SceneObject _azertyGO;
    public required SceneObject _joystickGO;

    protected override void OnCreated()
    {
        // Sets _adapterContext, which the next step reads.
        base.OnCreated();
        if (_adapterContext is not null) DifferSceneObjectOnInputChange(_adapterContext.CurrentInputDevice);
    }

    public void DifferSceneObjectOnInputChange(InputDevice device)
    {
        // The comparisons exclude one another, so one match hides the other two objects, and a
        // device that matches none hides all three.
        _qwertyGO.SetActive(device == InputDevice.Keyboard_QWERTY);
        _azertyGO.SetActive(device == InputDevice.Keyboard_AZERTY);
        _joystickGO.SetActive(device == InputDevice.Joystick);
    }

    protected override void Adapt(InputDevice device) => DifferSceneObjectOnInputChange(device);
}
