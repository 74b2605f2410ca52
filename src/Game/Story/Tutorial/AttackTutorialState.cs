/*
 * Advances a lesson by wave starts, clicks on the button and the sprint key. The first wave makes
 * the lesson current and points left; a later one points right, provided the lesson is still
 * current. A click then closes the frame, or first inserts a sprint step if the right target is
 * far away and the player has not sprinted yet.
 */
namespace Fenholt.Story;

/// <summary>Shows from where the first enemies come, and how to be there in time.</summary>
public sealed class AttackTutorialState : TutorialState
{
    const float LongWay = 15;

    public enum AttackTutorialStage { None, LeftAttack, RightAttack, Sprint }

    public TutorialWaveMaster tutorialWaveMaster = null!;
    public WinWindows winWindows = null!;
    public Transform leftTarget = null!;
    public Transform rightTarget = null!;
    public Transform player = null!;

    Controlls _sprint = null!;
    AttackTutorialStage _stage;
    bool _hasRun;

    [Inject]
    void Construct(PlayerControls controls) => _sprint = controls.Sprint;

    public override void Init(TutorialManager manager, TutorialUIElements UIElements)
    {
        base.Init(manager, UIElements);
        tutorialWaveMaster.OnWaveStarted += Active;
        winWindows.OnWinFormShown.AddListener(OnExitState);
    }

    public void Active()
    {
        if (_stage == AttackTutorialStage.None)
        {
            manager.SetNewState(this);
            _stage = AttackTutorialStage.LeftAttack;
            ActivateFollower(leftTarget, isButtonPosition: true);
        }
        else if (IsCurrent)
        {
            _stage = AttackTutorialStage.RightAttack;
            ActivateFollower(rightTarget, isButtonPosition: true);
            Say(1);
        }
    }

    public override void OnNextButtonClicked()
    {
        // With the target 20 away the sprint step follows, with 15 or less the frame closes.
        if (_stage == AttackTutorialStage.RightAttack && !_hasRun && Vector3.Distance(player.Position, rightTarget.Position) > LongWay)
        {
            _stage = AttackTutorialStage.Sprint;
            ActiveStage(0);
            Say(2);
            return;
        }
        ActiveStage(-1);
        CloseFrame();
    }

    protected override void OnFrame()
    {
        if (!_sprint.Pressed) return;
        // Noted at every stage, so that a player who already sprinted during the earlier steps is
        // not taught it.
        _hasRun = true;
        // In the Sprint stage the handler skips its first branch and closes the frame.
        if (_stage == AttackTutorialStage.Sprint && IsCurrent) OnNextButtonClicked();
    }
}
