/*
 * Holds the state while the controller reports a tutorial, and returns to play at once if the
 * scene has no controller.
 */
namespace Fenholt.Units;

/// <summary>The player watches a clip, and can switch between several.</summary>
public sealed class TutorialShowState : State, IHearsKeys
{
    public required GameplayState gameplayState;

    TutorialVideoController? _tutController;

    public override void RunOnStart() => _tutController ??= Object.Scene!.Find<TutorialVideoController>();

    public override State? RunCurrentState() => _tutController is { ShowingTutorial: true } ? this : gameplayState;

    public void Hear(PlayerControls keys)
    {
        // TurnPage serves only pages, so objects near the hero are not used. Of several keys
        // pressed together, use wins, then right.
        if (keys.Use.Pressed) UseKey.TurnPage();
        else if (keys.SlideRight.Pressed) _tutController?.ShowNextOrPrevious(true);
        else if (keys.SlideLeft.Pressed) _tutController?.ShowNextOrPrevious(false);
    }
}
