namespace Fenholt.Units;

/// <summary>The player watches a clip, and may page through several.</summary>
public sealed class TutorialShowState : State
{
    public GameplayState gameplayState = null!;

    PlayerControls _controls = null!;
    TutorialVideoController? _tutController;

    [Inject]
    void Construct(PlayerControls controls) => _controls = controls;

    public override void RunOnStart() => _tutController ??= Object.Scene!.Find<TutorialVideoController>();

    public override State? RunCurrentState()
    {
        if (_tutController is not { ShowingTutorial: true }) return gameplayState;
        if (_controls.SlideRight.Pressed) _tutController.ShowNextOrPrevious(true);
        else if (_controls.SlideLeft.Pressed) _tutController.ShowNextOrPrevious(false);
        return this;
    }
}
