namespace Fenholt.Story;

/// <summary>A tour of the map. Its last hint stays on the screen.</summary>
public sealed class MetaTutorialInitState : TutorialState, ILastingHint
{
    public required SceneObject lastHint;

    /// <summary>Buttons that lead away from the map, and therefore end the tour.</summary>
    public Button[] buttons = [];

    /// <summary>Selected at the end, so that keys and gamepad continue from here.</summary>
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
