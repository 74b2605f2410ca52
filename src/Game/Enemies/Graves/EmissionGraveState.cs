/*
 * Runs the emitter while the grave lets enemies out and goes to idleState when the emitter is
 * done. Leaving the state undoes what entering it switched on.
 */
namespace Fenholt.Enemies;

public class EmissionGraveState : GraveState
{
    public UnitsEmitter unitsEmitter = null!;
    public State idleState = null!;

    /// <summary>Active only while enemies come out.</summary>
    public SceneObject[] activeObjectsInEmission = [];

    public override void RunOnStart()
    {
        graveAnimationController.StartEmission();
        // IsEmissionRun has to be true by the next run, or the state would end at once.
        unitsEmitter.StartEmission();
        foreach (var shown in activeObjectsInEmission) shown.SetActive(true);
    }

    public override void RunOnExit()
    {
        unitsEmitter.StopEmission();
        foreach (var shown in activeObjectsInEmission) shown.SetActive(false);
    }

    /// <summary>
    /// Asked only while the grave lives, because GraveState checks for its destruction first.
    /// </summary>
    protected override State? GetNextState() => unitsEmitter.IsEmissionRun ? this : idleState;
}

public sealed class JuggernautEmissionGraveState : EmissionGraveState
{
    public required AudioSource emissionStopAudioSource;

    public override void RunOnExit()
    {
        base.RunOnExit();
        emissionStopAudioSource.Play();
    }
}
