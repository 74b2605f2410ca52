/*
 * Makes the building produce each time the state is run, and goes back to idle once the building
 * can no longer work.
 */
namespace Fenholt.Buildings;

public class ProdBase_ProductionState : State
{
    public required ProductionBase prodBase;
    public required State idleState;

    /// <summary>Shown when the first unit starts to work here.</summary>
    public VideoTutorial[] _tutorials = [];

    TutorialVideoController? _tutController;

    [Inject(Optional = true)]
    void Construct(TutorialVideoController? tutController) => _tutController = tutController;

    public override void RunOnStart()
    {
        // Without a controller, or while one is already showing a tutorial, these are skipped.
        if (_tutController is { ShowingTutorial: false }) _tutController.ShowSeveralTutorials(_tutorials);
    }

    public override State? RunCurrentState()
    {
        if (!prodBase.CanWork) return idleState;
        prodBase.Produce();
        return this;
    }
}
