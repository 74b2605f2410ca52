namespace Fenholt.Units;

/// <summary>Waits for somebody to drum for.</summary>
public sealed class DrummerIdleState : State
{
    public DrummerDrumState _drumStateState = null!;
    public SpotRange greatSpot = null!;

    public override State? RunCurrentState() => greatSpot.Contains<IDrumBuffable>() ? _drumStateState : this;
}
