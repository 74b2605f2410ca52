/*
 * Turns Escape into the back button's own click event, so both run the same listeners, except
 * while the button's Leaves is true.
 */
namespace Fenholt.UI;

/// <summary>Escape presses the panel's back button.</summary>
public sealed class OptionsController : Component
{
    public required Button _backButton;

    public void SelectBackButton() => _backButton.Select();

    protected override void OnFrame()
    {
        if (!_backButton.Leaves && World.Input.IsPressed(Key.Escape)) _backButton.onClick.Invoke();
    }
}
