namespace Fenholt.Story;

/// <summary>Explains what a won day brings, and which button leads on.</summary>
public sealed class ResourcesTutorialState : TutorialState
{
    const string Known = "Knows_Prizes";

    public required WinWindows.DefaultWinWindow window;
    public required Button toTalentButton;

    int _stage;
    [Inject(Optional = true)] UserDataAccessService? _data = null;

    public override void Init(TutorialManager manager, TutorialUIElements UIElements)
    {
        base.Init(manager, UIElements);
        // The window comes again when the program was ended before it.
        window.WindowShown += () =>
        {
            if (_data?.preferences.GetInt(Known) != 1) manager.SetNewState(this);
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
        _data?.preferences.SetInt(Known, 1);
        manager.SetNewState(null);
    }
}
