/*
 * Drives a grave through idle, emission and destruction. RunCurrentState names the state to run
 * next, and a state that returns itself stays. Idle leads to emission when something enters its
 * spot, emission leads back once the emitter has finished, and the death of the damageable object
 * leads from either to destruction, which has no way out.
 */
using Fenholt.Entities;
using Fenholt.Level;

namespace Fenholt.Graves;

/// <summary>Whatever a grave does, its end comes first.</summary>
public abstract class GraveState : State
{
    public GraveAnimationController graveAnimationController = null!;
    public DamageableObject damageableObject = null!;
    public DestructionGraveState destructionGraveState = null!;

    bool _isDead;

    protected override void OnEnabled() => damageableObject.Dead.AddListener(NoticeEnd);
    protected override void OnDisabled() => damageableObject.Dead.RemoveListener(NoticeEnd);

    /// <summary>
    /// Sealed so that a subclass supplies only GetNextState and cannot pass over the check for
    /// death. A grave that dies during emission goes to destruction even if units are still due.
    /// </summary>
    public sealed override State? RunCurrentState() => _isDead ? destructionGraveState : GetNextState();

    protected abstract State? GetNextState();

    void NoticeEnd(DamageableObject dead) => _isDead = true;
}

/// <summary>Waits until somebody comes close; once a night.</summary>
public sealed class IdleGraveState : GraveState
{
    public State emissionState = null!;
    public LightWeightSpotRange spot = null!;

    bool _hasEmitted;

    public override void RunOnStart()
    {
        graveAnimationController.StartIdle();
        DayNightCycle.onNight += Arm;
    }

    public override void RunOnExit() => DayNightCycle.onNight -= Arm;

    /// <summary>
    /// The event is static, so a grave destroyed while idle would otherwise stay subscribed. After
    /// RunOnExit, the second removal does nothing.
    /// </summary>
    protected override void OnDestroyed() => DayNightCycle.onNight -= Arm;

    protected override State? GetNextState()
    {
        if (_hasEmitted || !spot.CollidedWithObstacle) return this;
        // Set before leaving, so that a grave back from emission stays idle until Arm runs.
        _hasEmitted = true;
        return emissionState;
    }

    void Arm() => _hasEmitted = false;
}

public class EmissionGraveState : GraveState
{
    public UnitsEmitter unitsEmitter = null!;
    public State idleState = null!;

    /// <summary>Shown only meanwhile.</summary>
    public SceneObject[] activeObjectsInEmission = [];

    public override void RunOnStart()
    {
        graveAnimationController.StartEmission();
        unitsEmitter.StartEmission();
        foreach (var shown in activeObjectsInEmission) shown.SetActive(true);
    }

    public override void RunOnExit()
    {
        unitsEmitter.StopEmission();
        foreach (var shown in activeObjectsInEmission) shown.SetActive(false);
    }

    protected override State? GetNextState() => unitsEmitter.IsEmissionRun ? this : idleState;
}

public sealed class JuggernautEmissionGraveState : EmissionGraveState
{
    public AudioSource emissionStopAudioSource = null!;

    public override void RunOnExit()
    {
        base.RunOnExit();
        emissionStopAudioSource.Play();
    }
}

public sealed class DestructionGraveState : State
{
    public SceneObject rootObject = null!;
    public GraveAnimationController graveAnimationController = null!;
    public AudioSource destructionAudioSource = null!;
    public float disableDelay;

    public override void RunOnStart()
    {
        // The root is switched off only after disableDelay, which leaves time for the animation
        // and the sound started below.
        Delay(disableDelay, () => rootObject.SetActive(false));
        graveAnimationController.StartDestruction();
        destructionAudioSource.Play();
    }

    public override State? RunCurrentState() => this;
}
