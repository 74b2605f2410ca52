/*
 * Points the player at one unit that can be recruited and explains it step by step. Entering picks
 * the unit nearest to the container, or passes straight on to `nextState`. The "Next" button moves
 * through the steps, and the last one starts a routine that leads to the work. A recruit who joins
 * ends the lesson at whatever step it is, through an event subscribed on entry and dropped on
 * exit.
 */
namespace Fenholt.Story;

/// <summary>Shows a woodcutter, how many pigs there are, and how one of them is called. Whoever leads somebody already knows.</summary>
public sealed class TutorialWoodCutterState : TutorialState
{
    const float SecondsToNextState = 1.5f;

    public RecruitmentSystem recruitmentSystem = null!;
    public SceneObject pigsContainer = null!;
    public TutorialState? nextState;

    readonly TutorialMasker _tutorialMasker = new();
    UnitObject _woodcutter = null!;
    UserInterface _userInterface = null!;
    int _stage;

    [Inject]
    void Construct(UserInterface userInterface) => _userInterface = userInterface;

    public override void OnEnterState()
    {
        // This check comes before base.OnEnterState, so a skipped lesson neither sets a mask nor
        // subscribes to anything.
        if (recruitmentSystem.backRecruits.Count > 0 || recruitmentSystem.FindNearest(pigsContainer) is not { } woodcutter)
        {
            manager.SetNewState(nextState);
            return;
        }
        _woodcutter = woodcutter;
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
                // The counter belongs to the injected interface, so it is put into the stage just
                // before the stage is activated.
                tutorialStages[0].elements = [_userInterface.Pigs.RootTransform.Object];
                ActiveStage(0);
                Say(1);
                break;
            case 2:
                ActiveStage(-1);
                _tutorialMasker.ViewMask();
                ActivateFollower(_woodcutter.Transform);
                Say(2);
                break;
            default:
                CloseFrame();
                StartRoutine(LeadToWork(recruitmentSystem, pigsContainer, _woodcutter.Transform, call: 1, send: -1));
                break;
        }
    }

    public override void OnExitState()
    {
        base.OnExitState();
        _tutorialMasker.ResetView();
        recruitmentSystem.OnRecruitSquaded -= RecruitPig;
    }

    void RecruitPig(UnitObject unit)
    {
        // Leaving at once also unsubscribes, so a second recruit within the delay does not start
        // another one.
        OnExitState();
        Delay(SecondsToNextState, () =>
        {
            // Another state may have been set during the 1.5 seconds, and it must not be replaced.
            if (IsCurrent) manager.SetNewState(nextState);
        });
    }
}
