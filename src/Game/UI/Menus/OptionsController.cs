namespace Fenholt.UI;

/// <summary>A panel that Escape leaves by its own button.</summary>
public sealed class OptionsController : Component
{
    public required Button _backButton;

    public void SelectBackButton() => _backButton.Select();

    protected override void OnFrame()
    {
        if (!_backButton.Leaves && World.Input.IsPressed(Key.Escape)) _backButton.onClick.Invoke();
    }
}
