namespace Fenholt.Story;

/// <summary>Explains what a won day brings, and which button leads on.</summary>
public sealed class ResourcesTutorialState : TutorialState
{
    public required WinWindows.DefaultWinWindow window;
    public required Button toTalentButton;

    int _stage;

    public override void Init(TutorialManager manager, TutorialUIElements UIElements)
    {
        base.Init(manager, UIElements);
        window.WindowShown += () => manager.SetNewState(this);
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
        if (IsCurrent) manager.SetNewState(null);
    }
}
