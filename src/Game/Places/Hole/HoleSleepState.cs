namespace Fenholt.Places;

/// <summary>The trapped pigs call for help until the hero comes near.</summary>
public sealed class HoleSleepState : State
{
    public required HoleDungeonController controller;
    public required LightWeightSpotRange playerSpot;
    public required HoleActiveState activeState;
    public required HoleInactiveState inactiveState;
    public float timeBetweenMessages;

    readonly Timer _timer = new();

    // StateManager does not call RunOnStart for the first state.
    protected override void OnFirstRun() => _timer.Start();

    public override void RunOnStart() => _timer.Start();
    public override void RunOnExit() => _timer.Stop();

    public override State RunCurrentState()
    {
        _timer.Evaluate(World.Time.Delta);
        if (_timer.ElapsedTime > timeBetweenMessages)
        {
            _timer.Restart();
            if (controller.HeroMayHear) StartRoutine(controller.CallForHelp());
        }
        if (!controller.IsActive) return inactiveState;
        return playerSpot.CollidedWithObstacle ? activeState : this;
    }
}
