namespace Fenholt.Units;

/// <summary>Refills the tank behind a wall. In the squad it waits for a refill from the hero.</summary>
public sealed class FlamethrowerOutOfFuelState : FlamethrowerState
{
    public required FlamethrowerAnimationController animator;

    /// <summary>Finds the line at which it refills.</summary>
    public required LightWeightSpotRange _spot;

    bool _isInSquad;

    public override void RunOnStart()
    {
        animator.OutOfFuel();
        _isInSquad = pyro.Occupied;
        if (_isInSquad) pyro.recruitmentSystem?.ChangeRow(pyro);
        else RunForOil();
    }

    public override State? RunCurrentState()
    {
        if (!_fuelContainer.Empty || _fuelContainer.Reloading) return idleState;
        if (pyro.Occupied)
        {
            _isInSquad = true;
            return this;
        }
        if (_isInSquad)
        {
            _isInSquad = false;
            RunForOil();
        }
        if (_spot.Contains<RecruitsStacking>()) _fuelContainer.RefillFuel();
        return this;
    }

    public override void RunOnExit() => pyro.Movement.UnSprint();

    void RunForOil()
    {
        pyro.DefenceWalls();
        pyro.Movement.Sprint();
    }
}
