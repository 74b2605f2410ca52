namespace Fenholt.Practice;

/// <summary>Writes one of three texts on its object's label, from the first key on.</summary>
public sealed class InputTextAdapter : InputAdapter
{
    public string _keyboardText = "";

    /// <summary>Empty: the same as on other keyboards.</summary>
    public string _AZERTYKeyboardText = "";
    public string _joystickText = "";

    public void DifferTextOnDeviceChanged(InputDevice device) => Require<Label>().Text = device switch
    {
        InputDevice.Keyboard_AZERTY when _AZERTYKeyboardText.Length > 0 => _AZERTYKeyboardText,
        InputDevice.Joystick => _joystickText,
        _ => _keyboardText,
    };

    protected override void Adapt(InputDevice device) => DifferTextOnDeviceChanged(device);
}
