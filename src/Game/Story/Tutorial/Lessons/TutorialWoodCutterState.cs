namespace Fenholt.Story;

/// <summary>Shows a woodcutter, the number of pigs, and how to call one. It is skipped if the hero already has a woodcutter with him.</summary>
public sealed class TutorialWoodCutterState : TutorialWithPigs
{
    const float SecondsToNextState = 1.5f;

    /// <summary>The position where the woodcutter waits, close enough for both to be in view.</summary>
    public float posX;
    public TutorialState? nextState;

    readonly TutorialMasker _tutorialMasker = new();
    UnitObject? _woodcutter;
    UserInterface _userInterface = null!;

    [Inject]
    void Construct(UserInterface userInterface) => _userInterface = userInterface;

    public override void OnEnterState()
    {
        if (HasCompany || GetNearestWoodCutter() is not { } woodcutter)
        {
            if (!HasCompany) EngineHelper.ColorErrorLog("WoodCutter object is missing!");
            manager.SetNewState(nextState);
            return;
        }
        _woodcutter = woodcutter;
        (manager as GameSceneTutorlalManager)?.ResetPlayerPosition();
        woodcutter.Movement.Position = woodcutter.Movement.Position with { X = posX };
        // Activated here, because a newcomer would only get up at the first call.
        woodcutter.Object.Get<UnitObject_Inactive>()?.ActivateUnit();
        LetWait(true);
        base.OnEnterState();
        _tutorialMasker.sprites = [woodcutter.Object];
        recruitmentSystem.OnRecruitSquaded += RecruitPig;
        GoOn();
    }

    public override void OnNextButtonClicked()
    {
        Step++;
        GoOn();
    }

    public override void OnExitState()
    {
        base.OnExitState();
        _tutorialMasker.ResetView();
        recruitmentSystem.OnRecruitSquaded -= RecruitPig;
        LetWait(false);
    }

    void GoOn()
    {
        _tutorialMasker.ResetView();
        switch (Step)
        {
            case 0:
                _tutorialMasker.ViewMask();
                ActivateFollower(_woodcutter!.Transform);
                break;
            case 1:
                follower?.Object.SetActive(false);
                tutorialStages[0].elements = [_userInterface.Pigs.RootTransform.Object];
                ActiveStage(0);
                Say(1);
                break;
            case 2:
                ActiveStage(-1);
                _tutorialMasker.ViewMask();
                ActivateFollower(_woodcutter!.Transform);
                Say(2);
                break;
            default:
                CloseFrame();
                StartRoutine(LeadToWork(_woodcutter!.Transform, call: 1, send: -1));
                break;
        }
    }

    /// <summary>Stops the woodcutter until he is called, so that the player does not have to run after him.</summary>
    void LetWait(bool waits)
    {
        if (!_woodcutter.Alive()) return;
        if (waits) _woodcutter.Movement.FullStop();
        _woodcutter.Movement.Enabled = _woodcutter.stateManager.Enabled = !waits;
    }

    void RecruitPig(UnitObject unit)
    {
        OnExitState();
        Delay(SecondsToNextState, () =>
        {
            if (IsCurrent) manager.SetNewState(nextState);
        });
    }
}
