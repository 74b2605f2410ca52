namespace Fenholt.Scenes;

/// <summary>The picture of a key, or of a gamepad's button, beside what it does.</summary>
static class KeyCap
{
    public static SceneObject Build(UIRect place, string key, string button)
    {
        var letter = Widgets.Text(new UIRect { Fills = true, AnchoredPosition = new(0, 3), Size = new(-12, 0) }, key, Look.Small, TextAlign.Center);
        letter.Add(new InputTextAdapter { _keyboardText = key, _AZERTYKeyboardText = key.Replace('A', 'Q').Replace('W', 'Z'), _joystickText = button });
        return new("Key")
        {
            Components = { place, new Image { Picture = "interface/key/normal", EdgeScale = 0.5f, TakesPointer = false } },
            Children = { letter },
        };
    }
}
