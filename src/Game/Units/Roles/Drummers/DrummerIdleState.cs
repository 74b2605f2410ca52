/*
 * Checks every frame for units that can be healed, and the drum state returns here once none is
 * left.
 */
namespace Fenholt.Units;

/// <summary>Waits for units in range.</summary>
public sealed class DrummerIdleState : State
{
    public required DrummerDrumState _drumStateState;
    public required SpotRange greatSpot;

    public override State? RunCurrentState() => greatSpot.Contains<IDrumBuffable>() ? _drumStateState : this;
}
