namespace Fenholt.Story;

/// <summary>Shows the side from which the first enemies come, and how to get there in time.</summary>
public sealed class AttackTutorialState : TutorialState
{
    const float LongWay = 15, AtWall = 3, BeforeWall = 20, BeyondWall = 41;

    public enum AttackTutorialStage { None, LeftAttack, RightAttack, Sprint }

    public required TutorialWaveMaster tutorialWaveMaster;
    public required WinWindows winWindows;
    public required Transform leftTarget;
    public required Transform rightTarget;
    public required Transform player;
    public required GrenadeSpawner grenades;

    /// <summary>A <see cref="TutorialEndOfWay"/> that keeps the player from being far out on the right when the first enemies come from the left.</summary>
    public required SceneObject obstacle_right;

    Controlls _sprint = null!;
    AttackTutorialStage _stage;
    bool _hasRun;

    [Inject]
    void Construct(PlayerControls controls) => _sprint = controls.Sprint;

    public override void Init(TutorialManager manager, TutorialUIElements UIElements)
    {
        base.Init(manager, UIElements);
        PlaceObstacle(BeforeWall);
        tutorialWaveMaster.OnWaveStarted += Active;
        winWindows.OnWinFormShown.AddListener(OnExitState);
        grenades.AddCallBackOnGrenadeThrow(Thrown);
    }

    /// <summary>Called when the next enemies are on their way, whatever the player is doing.</summary>
    public void Active()
    {
        _stage = _stage == AttackTutorialStage.None ? AttackTutorialStage.LeftAttack : AttackTutorialStage.RightAttack;
        if (IsCurrent) Point();
        else manager.SetNewState(this);
    }

    public override void OnEnterState()
    {
        base.OnEnterState();
        Point();
    }

    public override void OnNextButtonClicked()
    {
        if (_stage == AttackTutorialStage.RightAttack && !_hasRun && Vector3.Distance(player.Position, rightTarget.Position) > LongWay)
        {
            _stage = AttackTutorialStage.Sprint;
            Say(2);
            return;
        }
        // The text is closed, but its key is still shown until the player has tried it.
        ActiveStage(_stage == AttackTutorialStage.Sprint && !_hasRun ? 0 : -1);
        CloseFrame();
    }

    protected override void OnFrame()
    {
        if (IsCurrent && IsAtWall(_stage == AttackTutorialStage.LeftAttack ? leftTarget : rightTarget))
        {
            follower?.Object.SetActive(false);
            ActiveStage(-1);
        }
        if (!_sprint.Pressed) return;
        _hasRun = true;
        if (_stage == AttackTutorialStage.Sprint && IsCurrent) OnNextButtonClicked();
    }

    /// <summary>A player who throws a grenade while the text asks for it has understood the lesson.</summary>
    void Thrown()
    {
        var isTold = _stage == AttackTutorialStage.RightAttack && UIElements is { mainFrame.Object.Active: true, Frame.IsNew: false };
        if (IsCurrent && isTold) OnNextButtonClicked();
    }

    /// <summary>Whether the hero is at the wall or beyond it, where he sees the enemies himself.</summary>
    bool IsAtWall(Transform wall) => player.Position.X * MathF.Sign(wall.Position.X) > MathF.Abs(wall.Position.X) - AtWall;

    void Point()
    {
        var isLeft = _stage == AttackTutorialStage.LeftAttack;
        ActivateFollower(isLeft ? leftTarget : rightTarget, isButtonPosition: true);
        if (isLeft) return;
        PlaceObstacle(BeyondWall);
        Say(1);
    }

    void PlaceObstacle(float x)
    {
        obstacle_right.Transform.Position = new(x, 0, 0);
        obstacle_right.SetActive(true);
    }
}
