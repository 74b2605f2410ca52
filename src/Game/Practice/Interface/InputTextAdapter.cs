namespace Fenholt.Practice;

/// <summary>Shows a text for the current input device, as soon as the player presses a key.</summary>
public sealed class InputTextAdapter : InputAdapter
{
    public string _keyboardText = "";

    /// <summary>If empty, the text for other keyboards is used.</summary>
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
