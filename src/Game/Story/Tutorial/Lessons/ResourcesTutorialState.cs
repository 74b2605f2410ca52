namespace Fenholt.Story;

/// <summary>Explains the rewards of a won day, and the button that continues.</summary>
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
        // If the program ended before the rewards were collected, the window appears again.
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
