/*
 * Keeps a grave idle until its spot is touched outside SunTime, then hands over to emissionState.
 * Arm, called by onNight while this state runs, allows the next emission.
 */
namespace Fenholt.Enemies;

/// <summary>Waits until a character comes near at night. Sends enemies once a night.</summary>
public sealed class IdleGraveState : GraveState
{
    public required State emissionState;
    public required LightWeightSpotRange spot;

    DayNightCycle _dayCycle = null!;
    bool _hasEmitted;

    [Inject]
    void Construct(DayNightCycle dayCycle) => _dayCycle = dayCycle;

    public override void RunOnStart()
    {
        graveAnimationController.StartIdle();
        DayNightCycle.onNight += Arm;
    }

    public override void RunOnExit() => DayNightCycle.onNight -= Arm;

    protected override void OnDestroyed() => DayNightCycle.onNight -= Arm;

    protected override State? GetNextState()
    {
        // The flag is set only after all three checks, so a visit by day does not use up the
        // emission.
        if (_hasEmitted || !spot.CollidedWithObstacle || _dayCycle.SunTime()) return this;
        _hasEmitted = true;
        return emissionState;
    }

    void Arm() => _hasEmitted = false;
}
