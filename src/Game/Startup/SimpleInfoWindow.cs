namespace Fenholt.Startup;

/// <summary>A text and one button. The window stays until its owner closes it.</summary>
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
    }

    public void CloseWindow() => Object.Active = false;

    public void SetInfo(Phrase info) => infoText.Phrase = info;

    public void ButtonClicked() => _onClickAction?.Invoke();

    protected override void OnFirstRun() => OKBut.onClick.AddListener(ButtonClicked);

    /// <summary>A scene that opens behind the window selects a control of its own, which a key would press unseen.</summary>
    protected override void OnFrame()
    {
        if (World.Interface.Reaches(OKBut)) OKBut.Select();
    }
}
