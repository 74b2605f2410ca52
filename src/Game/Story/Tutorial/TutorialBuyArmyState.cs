using Meta.Army;

namespace Fenholt.Story;

/// <summary>Shows how a pig is hired, up to the window in which it is paid.</summary>
public sealed class TutorialBuyArmyState : TutorialState
{
    enum Stage { UnitView, BuyButton, BuyView }

    public Button buyButton = null!;
    public MetaArmyView armyView = null!;
    public TutorialState bottomPanel = null!;

    Stage _stage;
    ArmyBuyView? _window;

    public override void OnEnterState()
    {
        base.OnEnterState();
        ActiveStage(0);
        buyButton.onClick.AddListener(GetBuyModalAndAddListener);
    }

    public override void OnNextButtonClicked()
    {
        if (_stage == Stage.UnitView)
        {
            _stage = Stage.BuyButton;
            ActiveStage(1);
            Say(1);
        }
        else if (_window is null) GoToNextState();
        else
        {
            ActiveStage(-1);
            CloseFrame();
        }
    }

    public override void OnExitState()
    {
        base.OnExitState();
        buyButton.onClick.RemoveListener(GetBuyModalAndAddListener);
        if (_window is null) return;
        _window.OnUnitPurchased -= GoToNextState;
        _window.ModalWindow.OnCloseModal -= GoToNextState;
    }

    void GetBuyModalAndAddListener()
    {
        buyButton.onClick.RemoveListener(GetBuyModalAndAddListener);
        manager.Saves.MetaSaveCompleteStateByDay(currentDayID);
        if (armyView.currentBuyModal is not { } window)
        {
            GoToNextState();
            return;
        }
        (_window, _stage) = (window, Stage.BuyView);
        window.OnUnitPurchased += GoToNextState;
        window.ModalWindow.OnCloseModal += GoToNextState;
        tutorialStages[2].elements = [window.Object];
        ActiveStage(2);
        Say(2);
    }

    void GoToNextState()
    {
        manager.Saves.MetaSaveCompleteStateByDay(currentDayID);
        manager.SetNewState(bottomPanel);
    }
}
