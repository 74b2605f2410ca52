namespace Fenholt.Startup;

/// <summary>A window with a text and one button. The button's action has to close it.</summary>
public sealed class SimpleInfoWindow : Component
{
    public required Button OKBut;
    public required Label infoText;

    Action? _onClickAction;

    public void OpenWindow(Phrase info, Action? onButtonClicked)
    {
        Object.Active = true;
        SetInfo(info);
        _onClickAction = onButtonClicked;
        // A key that was meant for the game behind the window must not close it unread.
        World.Interface.Selection.Rest(UseKey.Rest);
    }

    public void CloseWindow() => Object.Active = false;

    public void SetInfo(Phrase info) => infoText.Phrase = info;

    public void ButtonClicked() => _onClickAction?.Invoke();

    protected override void OnFirstRun() => OKBut.onClick.AddListener(ButtonClicked);

    /// <summary>Keeps the button selected. A scene that opens behind the window would select one of its own controls.</summary>
    protected override void OnFrame()
    {
        if (World.Interface.Reaches(OKBut)) OKBut.Select();
    }
}
