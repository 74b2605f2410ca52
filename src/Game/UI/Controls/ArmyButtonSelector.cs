/*
 * Registers a click callback on each button at creation. A click passes its button to
 * SelectButton, which resets the previous one and highlights the new one.
 */
namespace Fenholt.UI;

/// <summary>Highlights the selected button of a group.</summary>
public sealed class ArmyButtonSelector : Component
{
    public string selectSprite = "", defaultSprite = "";
    public Vector2 selectScale = Vector2.One;
    public ArmyButton[] _buttons = [];

    ArmyButton _currentButton = null!;
    Vector2 _defaultScale = Vector2.One;

    public void SelectButton(ArmyButton button)
    {
        // Resetting comes first, so selecting the current button again leaves it highlighted.
        _currentButton.SetSprite(defaultSprite);
        _currentButton.SetScale(_defaultScale);
        _currentButton = button;
        button.SetSprite(selectSprite);
        button.SetScale(selectScale);
    }

    protected override void OnCreated()
    {
        // The array must not be empty. The first button counts as current without being
        // highlighted, and its scale becomes the normal one for the group.
        _currentButton = _buttons[0];
        var scale = _currentButton.Transform.LocalScale;
        _defaultScale = new(scale.X, scale.Y);
        foreach (var button in _buttons) button.RegisterButton(() => SelectButton(button));
    }
}
