namespace Fenholt.Enemies;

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

    protected override void OnDestroyed() => DayNightCycle.onNight -= Arm;

    protected override State? GetNextState()
    {
        if (_hasEmitted || !spot.CollidedWithObstacle) return this;
        _hasEmitted = true;
        return emissionState;
    }

    void Arm() => _hasEmitted = false;
}
