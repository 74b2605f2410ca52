/*
 * Picks one of three pictures by device, first on creation and then through Adapt, which the base
 * class subscribes to device changes while the component is enabled.
 */
namespace Fenholt.Practice;

/// <summary>Shows a picture for the current input device.</summary>
public sealed class InputImageAdapter : InputAdapter
{
    public string _qwertyImage = "";
    public string _azertyImage = "";
    public string _joystickImage = "";

    protected override void OnCreated()
    {
        // Finds the context, so it must precede the check.
        base.OnCreated();
        if (_adapterContext is not null) DifferImageOnInputChange(_adapterContext.CurrentInputDevice);
    }

    /// <summary>
    /// Devices other than the two keyboards get the joystick picture.
    /// </summary>
    public void DifferImageOnInputChange(InputDevice device) => Require<Image>().Picture = device switch
    {
        InputDevice.Keyboard_QWERTY => _qwertyImage,
        InputDevice.Keyboard_AZERTY => _azertyImage,
        _ => _joystickImage,
    };

    protected override void Adapt(InputDevice device) => DifferImageOnInputChange(device);
}
