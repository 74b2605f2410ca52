namespace Fenholt.Story;

/// <summary>The first text for a newcomer, in front of a dimmed world with a few highlighted figures.</summary>
public sealed class TutorialInitState : TutorialState
{
    public required TutorialJoystickState joysticState;
    public TutorialMasker tutorialMasker = new();
    public SceneObject[] objToHide = [];

    public override void OnEnterState()
    {
        foreach (var hidden in objToHide) hidden.SetActive(false);
        if (joysticState.HasWalked)
        {
            manager.SetNewState(null);
            return;
        }
        base.OnEnterState();
        tutorialMasker.ViewMask();
    }

    public override void OnNextButtonClicked() => manager.SetNewState(joysticState);

    public override void OnExitState()
    {
        base.OnExitState();
        tutorialMasker.ResetView();
    }
}
