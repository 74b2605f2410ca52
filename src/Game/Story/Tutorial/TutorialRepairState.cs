/*
 * The lesson highlights the wall, and "Next" starts a distance check that calls Arrive once the
 * player is near. From there the player is guided to the repair, and the lesson ends when the wall
 * reports full health. Complete is the common end: it records the day and switches to the next
 * state.
 */
using Fenholt.Buildings;
using static Fenholt.Level.IDamageable;

namespace Fenholt.Story;

/// <summary>Leads to a wall and shows how a pig is sent to mend it. With that, the day has been taught.</summary>
public abstract class TutorialRepairState : TutorialState
{
    const float Scratch = 10;

    public Transform player = null!;
    public BuildingBarricade barricade = null!;
    public TutorialState? nextState;

    readonly TutorialMasker _tutorialMasker = new();
    TutorialDistanceTracker _distanceTracker = null!;

    public override void Init(TutorialManager manager, TutorialUIElements UIElements)
    {
        base.Init(manager, UIElements);
        _distanceTracker = new(this, player);
    }

    public override void OnEnterState()
    {
        if (!barricade.barricadeActive)
        {
            // Nothing has been shown yet, but OnExitState still runs; it copes with a tracker that
            // never started and a handler that was never added.
            Complete();
            return;
        }
        base.OnEnterState();
        _tutorialMasker.sprites = [barricade.Object];
        _tutorialMasker.ViewMask();
        ActivateFollower(barricade.Transform, isButtonPosition: true);
    }

    public override void OnNextButtonClicked()
    {
        CloseFrame();
        _tutorialMasker.ResetView();
        _distanceTracker.Activate(Arrive, static () => { }, barricade.Transform);
    }

    public override void OnExitState()
    {
        base.OnExitState();
        _tutorialMasker.ResetView();
        _distanceTracker.Deactivate();
        barricade.integrity.onHealthChange -= RepairDone;
    }

    protected virtual void Arrive() => PointToRepairButton();

    /// <summary>There has to be something to mend.</summary>
    protected void PointToRepairButton()
    {
        CloseFrame();
        Guide(_distanceTracker, barricade.Transform, stage: 0);
        // RepairDone waits for a change that reaches 1, which an intact wall could not give. A
        // wall at 0.6 is left as it is.
        if (barricade.integrity.hpPercent >= 1) barricade.ReceiveDamage(Scratch, DamageType.Natural);
        barricade.integrity.onHealthChange += RepairDone;
    }

    /// <summary>
    /// For lessons that show a text on arrival: without this, the running check would call Arrive
    /// again every quarter of a second while the player stays near.
    /// </summary>
    protected void Stay() => _distanceTracker.Deactivate();

    void RepairDone(float fraction, float change)
    {
        // A partial repair, such as from 0.5 to 0.8, does not end the lesson.
        if (fraction >= 1) Complete();
    }

    void Complete()
    {
        manager.Saves.SaveCompleteStateByDay(currentDayID);
        manager.SetNewState(nextState);
    }
}
