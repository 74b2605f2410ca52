/*
 * Explains a unit, then the button that buys it, then the window with the price. The next button
 * leads only from the first stage to the second; the third needs a real click on buyButton, after
 * which WaitForPurchase looks for the window. Buying or closing the window completes the lesson
 * and passes on to bottomPanel.
 */
namespace Fenholt.Story;

/// <summary>Shows how to hire a pig, up to the window with the price.</summary>
public sealed class TutorialBuyArmyState : TutorialState
{
    /// <summary>
    /// The values index tutorialStages and the texts, so their order must match both. BuyView, for
    /// example, is stage 2 and text 2.
    /// </summary>
    public enum Stage { UnitView, BuyButton, BuyView }

    public required Button buyButton;
    public required MetaArmyView armyView;
    public TutorialState bottomPanel = null!;

    ArmyBuyView? _window;
    Stage _stage;

    protected override Button? WantedButton => _stage == Stage.BuyButton ? buyButton : null;

    public override void OnEnterState()
    {
        base.OnEnterState();
        _stage = Stage.UnitView;
        ActiveStage(0);
        buyButton.onClick.AddListener(GetBuyModalAndAddListener);
    }

    public override void OnNextButtonClicked()
    {
        CloseFrame();
        if (_stage == Stage.UnitView) Show(Stage.BuyButton);
        else ActiveStage(-1);
    }

    public override void OnExitState()
    {
        base.OnExitState();
        buyButton.onClick.RemoveListener(GetBuyModalAndAddListener);
        // Still null if the lesson ends before a window was found.
        if (_window is null) return;
        _window.OnUnitPurchased -= GoToNextState;
        _window.ModalWindow.OnCloseModal -= GoToNextState;
    }

    void GetBuyModalAndAddListener()
    {
        // One click is enough; another would start a second wait.
        buyButton.onClick.RemoveListener(GetBuyModalAndAddListener);
        StartRoutine(WaitForPurchase());
    }

    // Waits a frame, because the window may be created after this listener is called.
    IEnumerator<Wait> WaitForPurchase()
    {
        yield return Wait.NextFrame;
        _window = armyView.currentBuyModal;
        // Without a window no event could end the lesson, so it ends here.
        if (_window is null)
        {
            GoToNextState();
            yield break;
        }
        _window.OnUnitPurchased += GoToNextState;
        _window.ModalWindow.OnCloseModal += GoToNextState;
        // The window exists only now, so its stage gets its element just before it is shown.
        tutorialStages[(int)Stage.BuyView].elements = [_window.Object];
        Show(Stage.BuyView);
    }

    void Show(Stage stage)
    {
        _stage = stage;
        ActiveStage((int)stage);
        Say((int)stage);
    }

    void GoToNextState()
    {
        manager.Saves.MetaSaveCompleteStateByDay(currentDayID);
        manager.SetNewState(bottomPanel);
    }
}
