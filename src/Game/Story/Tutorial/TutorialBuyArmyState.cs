/*
 * Two hints lead to the buy button, and a click on it at either hint closes the frame and waits
 * for the purchase window. The lesson then ends when a unit is bought or the window is closed.
 * Pressing "Next" at the second hint ends it without a purchase. All these ways meet in
 * GoToNextState, which records the day and passes on to the bottom panel.
 */
namespace Fenholt.Story;

/// <summary>Shows how a pig is hired, up to the window in which it is paid.</summary>
public sealed class TutorialBuyArmyState : TutorialState
{
    public Button buyButton = null!;
    public MetaArmyView armyView = null!;
    public TutorialState bottomPanel = null!;

    ArmyBuyView? _window;
    bool _hasSeenUnit;

    public override void OnEnterState()
    {
        base.OnEnterState();
        ActiveStage(0);
        buyButton.onClick.AddListener(GetBuyModalAndAddListener);
    }

    public override void OnNextButtonClicked()
    {
        if (_hasSeenUnit)
        {
            GoToNextState();
            return;
        }
        _hasSeenUnit = true;
        ActiveStage(1);
        Say(1);
    }

    public override void OnExitState()
    {
        base.OnExitState();
        buyButton.onClick.RemoveListener(GetBuyModalAndAddListener);
        // Still null if the lesson is left before a window was found.
        if (_window is null) return;
        _window.OnUnitPurchased -= GoToNextState;
        _window.ModalWindow.OnCloseModal -= GoToNextState;
    }

    void GetBuyModalAndAddListener()
    {
        // A second click would otherwise start another routine and subscribe twice to the window.
        buyButton.onClick.RemoveListener(GetBuyModalAndAddListener);
        ActiveStage(-1);
        CloseFrame();
        StartRoutine(WaitForPurchase());
    }

    // The army may hear of the click later than this.
    IEnumerator<Wait> WaitForPurchase()
    {
        yield return Wait.NextFrame;
        _window = armyView.currentBuyModal;
        if (_window is null)
        {
            GoToNextState();
            yield break;
        }
        _window.OnUnitPurchased += GoToNextState;
        _window.ModalWindow.OnCloseModal += GoToNextState;
    }

    void GoToNextState()
    {
        manager.Saves.MetaSaveCompleteStateByDay(currentDayID);
        // Leaving the state unsubscribes from the window, so closing it after a purchase does not
        // advance the lessons again.
        manager.SetNewState(bottomPanel);
    }
}
