namespace Fenholt.Story;

/// <summary>Explains what a won day brings, and which button leads on.</summary>
public sealed class ResourcesTutorialState : TutorialState
{
    public required WinWindows.DefaultWinWindow window;
    public required Button toTalentButton;

    int _stage;
    [Inject(Optional = true)] UserDataAccessService? _data = null;

    WonDayData? Won => _data?.progress.CurrentTry?.won_day;

    public override void Init(TutorialManager manager, TutorialUIElements UIElements)
    {
        base.Init(manager, UIElements);
        // Whoever ends the program before he has collected sees the window again.
        window.WindowShown += () =>
        {
            if (Won is not { is_explained: true }) manager.SetNewState(this);
        };
        toTalentButton.onClick.AddListener(Leave);
    }

    public override void OnEnterState()
    {
        base.OnEnterState();
        ActiveStage(0);
    }

    public override void OnNextButtonClicked()
    {
        if (++_stage == tutorialStages.Count)
        {
            Leave();
            return;
        }
        ActiveStage(_stage);
        Say(_stage);
    }

    void Leave()
    {
        if (!IsCurrent) return;
        Won?.is_explained = true;
        _data?.saving.SaveSoon();
        manager.SetNewState(null);
    }
}
