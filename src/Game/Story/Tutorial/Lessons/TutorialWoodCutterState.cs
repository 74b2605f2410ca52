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
    int _stage;

    [Inject]
    void Construct(UserInterface userInterface) => _userInterface = userInterface;

    public override void OnEnterState()
    {
        if (HasCompany || GetNearestWoodCutter() is not { } woodcutter)
        {
            manager.SetNewState(nextState);
            return;
        }
        (_woodcutter, _stage) = (woodcutter, 0);
        (manager as GameSceneTutorlalManager)?.ResetPlayerPosition();
        woodcutter.Movement.Position = woodcutter.Movement.Position with { X = posX };
        // A newcomer would only get up at the first call.
        woodcutter.Object.Get<UnitObject_Inactive>()?.ActivateUnit();
        LetWait(true);
        base.OnEnterState();
        _tutorialMasker.sprites = [woodcutter.Object];
        _tutorialMasker.ViewMask();
        ActivateFollower(woodcutter.Transform);
        recruitmentSystem.OnRecruitSquaded += RecruitPig;
    }

    public override void OnNextButtonClicked()
    {
        _tutorialMasker.ResetView();
        switch (++_stage)
        {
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

    public override void OnExitState()
    {
        base.OnExitState();
        _tutorialMasker.ResetView();
        recruitmentSystem.OnRecruitSquaded -= RecruitPig;
        LetWait(false);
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
