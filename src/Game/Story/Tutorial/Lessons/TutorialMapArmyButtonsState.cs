/*
 * Runs in two visits, told apart by _hasBeenInArmy. The first points to the army button, whose
 * click hands over to buyArmyState; when the lesson is entered again, it shows the way back. The
 * next button or the map button then completes it and leaves a pointer on the map.
 */
namespace Fenholt.Story;

/// <summary>Leads to the army screen, and from there back to the map.</summary>
public sealed class TutorialMapArmyButtonsState : TutorialState, ILastingHint
{
    public required Button armyButton;
    public required Button mapButton;
    public required TutorialState buyArmyState;
    public required SceneObject pointerToTownhall;

    bool _hasBeenInArmy;

    protected override Button? WantedButton => _hasBeenInArmy ? null : armyButton;

    public override void Init(TutorialManager manager, TutorialUIElements UIElements)
    {
        base.Init(manager, UIElements);
        armyButton.onClick.AddListener(ClickArmyButton);
        mapButton.onClick.AddListener(ClickMapButton);
    }

    public override void OnEnterState()
    {
        base.OnEnterState();
        ActiveStage(_hasBeenInArmy ? 1 : 0);
        if (_hasBeenInArmy) Say(1);
    }

    public override void OnNextButtonClicked()
    {
        manager.Saves.MetaSaveCompleteStateByDay(currentDayID);
        manager.SetNewState(null);
        ViewLastStage();
        mapButton.Select();
    }

    public void ViewLastStage() => pointerToTownhall.SetActive(true);

    void ClickArmyButton()
    {
        // The button works outside the lesson too, and only the first click within it may start
        // buyArmyState.
        if (!IsCurrent || _hasBeenInArmy) return;
        _hasBeenInArmy = true;
        manager.SetNewState(buyArmyState);
    }

    void ClickMapButton()
    {
        // Going to the map counts the same as pressing the next button.
        if (IsCurrent) OnNextButtonClicked();
    }
}
