namespace Fenholt.UI;

/// <summary>The windows after a lost day.</summary>
public sealed class LooseWindows : Component
{
    public required LooseWindow playerDeadLooseWindow;

    /// <summary>Shown if the hero cannot be revived.</summary>
    public required LooseWindow playerDeadForGood;
    public required LooseWindow townHallDestroyed;
    public ReturnToMetaModule? returnToMetaModule;

    /// <summary>Real seconds before the window opens, so that the player sees what has happened.</summary>
    public float pauseBeforeWindow = 1.4f;

    /// <summary>Longer, because the camera moves to the town hall first.</summary>
    public float pauseAtTownHall = 2.6f;

    LooseWindow? _openedWindow;
    Routine? _opening;

    public void ShowPlayerDeadLoose(Action resetProgress, Action? tryReviveAction) =>
        Open(tryReviveAction is null ? playerDeadForGood : playerDeadLooseWindow, resetProgress, tryReviveAction, pauseBeforeWindow);
    public void ShowTownHallDestroyLoose(Action resetProgress, Action? tryReviveAction) =>
        Open(townHallDestroyed, resetProgress, tryReviveAction, pauseAtTownHall);

    public void CloseWindow()
    {
        _opening?.Stop();
        _openedWindow?.Hide();
        _openedWindow = null;
    }

    void Open(LooseWindow window, Action resetProgress, Action? alternativeAction, float pause)
    {
        // Records the loss before the level is saved and left.
        window.Setup(() =>
        {
            resetProgress();
            returnToMetaModule?.ReturnToMeta();
        }, alternativeAction);
        _openedWindow = window;
        _opening = StartRoutine(ShowAfterPause(window, pause));
    }

    IEnumerator<Wait> ShowAfterPause(LooseWindow window, float pause)
    {
        yield return Wait.RealSeconds(pause);
        window.Show();
    }

    public sealed class LooseWindow
    {
        public required SceneObject windowHolder { get; init; }
        public required Button goToMetaBut { get; init; }
        public Button? AlternativeActionBut { get; init; }

        public void Setup(Action resetProgressAction, Action? alternativeAction)
        {
            Set(goToMetaBut, resetProgressAction);
            Set(AlternativeActionBut, alternativeAction);
        }

        public void Show() => windowHolder.SetActive(true);
        public void Hide() => windowHolder.SetActive(false);

        // The hero may fall twice in a level. The actions of the first time must not run again.
        static void Set(Button? button, Action? action)
        {
            button?.onClick.RemoveAllListeners();
            if (action is not null) button?.onClick.AddListener(action);
        }
    }
}
