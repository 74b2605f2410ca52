namespace Fenholt.Story;

/// <summary>Explains the first talents from which the player can choose.</summary>
public sealed class TempSkillsTutorialState : TutorialState
{
    public required RouleteManager rouleteManager;

    public override void Init(TutorialManager manager, TutorialUIElements UIElements)
    {
        base.Init(manager, UIElements);
        // On the first evening enemies arrive while the player is still reading.
        UIElements.Frame.SetStopTimeState(false);
        rouleteManager.OnTalentsSpawned += ActiveState;
        rouleteManager.OnSkillSelected += _ => Leave();
    }

    public void ActiveState()
    {
        rouleteManager.OnTalentsSpawned -= ActiveState;
        manager.SetNewState(this);
    }

    public override void OnEnterState()
    {
        base.OnEnterState();
        ActiveStage(0);
    }

    public override void OnNextButtonClicked() => Leave();

    void Leave()
    {
        if (IsCurrent) manager.SetNewState(null);
    }
}
