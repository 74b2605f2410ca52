namespace Fenholt.Story;

/// <summary>Shows a woodcutter, how many pigs there are, and how one of them is called. Whoever leads somebody already knows.</summary>
public sealed class TutorialWoodCutterState : TutorialWithPigs
{
    const float SecondsToNextState = 1.5f;

    /// <summary>Where the woodcutter waits, so near that both are seen.</summary>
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
        // A newcomer would only get up at the first call.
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

    /// <summary>He has work to do, but not before he is called: nobody likes to run after the first pig he meets.</summary>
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
