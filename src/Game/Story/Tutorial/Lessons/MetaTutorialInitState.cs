namespace Fenholt.Story;

/// <summary>A walk through the map; what it ends with stays there.</summary>
public sealed class MetaTutorialInitState : TutorialState, ILastingHint
{
    public required SceneObject lastHint;

    /// <summary>They lead away from here: whoever presses one has seen enough.</summary>
    public Button[] buttons = [];

    /// <summary>Keys go on from what was said last, and not from the start of the day.</summary>
    public required Button recommended;

    int _stage;

    public override void Init(TutorialManager manager, TutorialUIElements UIElements)
    {
        base.Init(manager, UIElements);
        foreach (var button in buttons) button.onClick.AddListener(Leave);
    }

    public override void OnEnterState()
    {
        base.OnEnterState();
        ActiveStage(0);
    }

    public override void OnNextButtonClicked()
    {
        if (++_stage < tutorialStages.Count)
        {
            ActiveStage(_stage);
            Say(_stage);
        }
        else Leave();
    }

    public void ViewLastStage() => lastHint.SetActive(true);

    void Leave()
    {
        if (!IsCurrent) return;
        manager.Saves.MetaSaveCompleteStateByDay(currentDayID);
        manager.SetNewState(null);
        ViewLastStage();
        recommended.Select();
    }
}
