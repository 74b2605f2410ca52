namespace Fenholt.UI;

/// <summary>Asks a question with two answers. It can also be closed without one.</summary>
public sealed class TwoOptionsModal : Component
{
    /// <summary>Seconds in which keys are ignored, because a press may still be meant for the game behind the question.</summary>
    const float KeysRest = 0.5f;

    public required Label textDisplay;
    public required Button YesButton;
    public required Button NoButton;
    public required Button CloseButton;

    /// <summary>The area around the window.</summary>
    public required Button OutsideModalButton;

    TwoOptionsModalConfig? _config;

    public void Init()
    {
        YesButton.onClick.AddListener(Yes);
        NoButton.onClick.AddListener(No);
        CloseButton.onClick.AddListener(Cancel);
        OutsideModalButton.onClick.AddListener(Cancel);
    }

    public void OpenModal(TwoOptionsModalConfig config)
    {
        _config = config ?? throw new ArgumentNullException(nameof(config), "config argument can't be null when opening modal");
        Object.SetActive(true);
        YesButton.Select();
        World.Interface.Selection.Rest(KeysRest);
    }

    public void DisplayText(Phrase text) => textDisplay.Phrase = text;
    public void CloseModal() => Object.SetActive(false);

    void Yes() => Answer(_config?.YesAction);
    void No() => Answer(_config?.NoAction);

    void Cancel()
    {
        _config?.CancelAction?.Invoke();
        CloseModal();
    }

    void Answer(Action? answer)
    {
        answer?.Invoke();
        if (_config is { closeWhenOptionChoosed: true }) CloseModal();
    }
}

/// <summary>The actions for the answers to a question.</summary>
public sealed class TwoOptionsModalConfig
{
    public Action? YesAction { get; set; }
    public Action? NoAction { get; set; }
    public Action? CancelAction { get; set; }
    public bool closeWhenOptionChoosed { get; set; } = true;

    public TwoOptionsModalConfig SetYesAction(Action action)
    {
        YesAction = action;
        return this;
    }

    public TwoOptionsModalConfig SetNoAction(Action action)
    {
        NoAction = action;
        return this;
    }

    public TwoOptionsModalConfig SetCancelAction(Action action)
    {
        CancelAction = action;
        return this;
    }

    public TwoOptionsModalConfig SetCloseWhenOptionChoosed(bool close)
    {
        closeWhenOptionChoosed = close;
        return this;
    }
}
