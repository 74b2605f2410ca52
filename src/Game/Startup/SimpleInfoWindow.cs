namespace Fenholt.Startup;

/// <summary>A text and one button. The window stays until its owner closes it.</summary>
public sealed class SimpleInfoWindow : Component
{
    Action? _onClickAction;

    public string infoText { get; private set; } = "";

    public void OpenWindow(string info, Action? onButtonClicked)
    {
        Object.Active = true;
        SetInfo(info);
        _onClickAction = onButtonClicked;
    }

    public void CloseWindow() => Object.Active = false;

    public void SetInfo(string info) => infoText = info;

    public void ButtonClicked() => _onClickAction?.Invoke();
}
