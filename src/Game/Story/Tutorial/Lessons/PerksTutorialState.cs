/*
 * Shows a single explanation when perks first appear, and ends on the next button or on a picked
 * perk. Init only subscribes; the spawn event starts a short wait, after which the lesson makes
 * itself current.
 */
namespace Fenholt.Story;

/// <summary>Explains the first perks. This completes the lessons of the first day.</summary>
public sealed class PerksTutorialState : TutorialState
{
    const int MillisecondsToLook = 100;

    public required CardManager cardManager;

    public override void Init(TutorialManager manager, TutorialUIElements UIElements)
    {
        base.Init(manager, UIElements);
        cardManager.OnPerksSpawned += ActiveState;
        cardManager.onPerkPicked += Leave;
    }

    public void ActiveState()
    {
        // Only the first spawn starts the lesson.
        cardManager.OnPerksSpawned -= ActiveState;
        World.Tasks.Forget(Begin());
    }

    public override void OnEnterState()
    {
        base.OnEnterState();
        // Saved on entry, so it counts even if the player never closes the text.
        manager.Saves.SaveCompleteStateByDay(0);
        ActiveStage(0);
    }

    public override void OnNextButtonClicked() => Leave();

    async Task Begin()
    {
        await World.Tasks.Delay(MillisecondsToLook, this);
        manager.SetNewState(this);
    }

    void Leave()
    {
        // The pick event stays subscribed, so a later pick must not end another lesson.
        if (IsCurrent) manager.SetNewState(null);
    }
}
