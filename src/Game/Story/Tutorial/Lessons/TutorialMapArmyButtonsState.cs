namespace Fenholt.Story;

/// <summary>Leads to the army screen, and from there back to the map.</summary>
public sealed class TutorialMapArmyButtonsState : TutorialState, ILastingHint
{
    public required Button armyButton;
    public required Button mapButton;
    public required TutorialState buyArmyState;
    public required SceneObject pointerToTownhall;

    bool _isOffered, _hasBeenInArmy;

    public override void Init(TutorialManager manager, TutorialUIElements UIElements)
    {
        base.Init(manager, UIElements);
        armyButton.onClick.AddListener(ClickArmyButton);
        mapButton.onClick.AddListener(ClickMapButton);
    }

    public override void OnEnterState()
    {
        base.OnEnterState();
        _isOffered = true;
        ActiveStage(_hasBeenInArmy ? 1 : 0);
        if (_hasBeenInArmy) Say(1);
    }

    /// <summary>The player may skip the lesson.</summary>
    public override void OnNextButtonClicked()
    {
        manager.Saves.MetaSaveCompleteStateByDay(currentDayID);
        manager.SetNewState(null);
        ViewLastStage();
        (_hasBeenInArmy ? mapButton : armyButton).Select();
    }

    public void ViewLastStage() => pointerToTownhall.SetActive(true);

    /// <summary>Also works after the text has been closed, because keys and gamepad have no other way to the button.</summary>
    void ClickArmyButton()
    {
        if (!_isOffered || _hasBeenInArmy) return;
        _hasBeenInArmy = true;
        manager.SetNewState(buyArmyState);
    }

    void ClickMapButton()
    {
        if (IsCurrent) OnNextButtonClicked();
    }
}
