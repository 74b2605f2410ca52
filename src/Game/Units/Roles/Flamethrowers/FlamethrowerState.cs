namespace Fenholt.Units;

/// <summary>What a flamethrower does while it is not idle.</summary>
public abstract class FlamethrowerState : FightState
{
    public Flamethrower_FuelContainer _fuelContainer = null!;

    /// <summary>Finds targets within reach of the flame.</summary>
    public LightWeightSpotRange spot = null!;
    public LightWeightSpotRange _sightSpot = null!;

    Vector3? _line;

    protected FlamethrowerObject pyro => (FlamethrowerObject)recruit;

    /// <summary>The wall in front of it has fallen.</summary>
    protected bool HasLostLine => pyro.Stacking is { } line && (!line.defenceLineIsAlive || line.Position != _line);

    /// <summary>Stops and turns to the target.</summary>
    protected void Face(IBurnable target)
    {
        pyro.ClearDestination();
        if (pyro.Movement.Direction != MovementDirection.Stand) pyro.Movement.FullStop();
        pyro.Movement.RotateTowards(((Component)target).Position, pyro.freezeRotation);
    }

    protected void RememberLine() => _line = pyro.Stacking?.Position;

    /// <summary>Returns to its place behind the wall when no target is left.</summary>
    protected void HoldLine()
    {
        if (!_sightSpot.Contains<IBurnable>()) pyro.DefenceWalls();
    }
}
