/*
 * Each press of "Next" shows the following stage with the text of the same index. With three
 * stages, the third press records the day, clears the manager's current state and switches on the
 * lasting hint.
 */
namespace Fenholt.Story;

/// <summary>A walk through the map; what it ends with stays there.</summary>
public sealed class MetaTutorialInitState : TutorialState, ILastingHint
{
    public SceneObject lastHint = null!;

    int _stage;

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
            return;
        }
        manager.Saves.MetaSaveCompleteStateByDay(currentDayID);
        manager.SetNewState(null);
        // Comes after the state change, because leaving the lesson switches off its own objects.
        ViewLastStage();
    }

    public void ViewLastStage() => lastHint.SetActive(true);
}
