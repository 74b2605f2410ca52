namespace Fenholt.Units;

/// <summary>Drums while units are in range. Every beat heals them.</summary>
public sealed class DrummerDrumState : State
{
    public required DrummerAnimationController animController;
    public DrummerIdleState idleState = null!;
    public required SpotRange greatSpot;

    /// <summary>The health that each beat gives.</summary>
    public float healthBuff;

    readonly List<IDrumBuffable> _unitsInVicinity = [];

    public override void RunOnStart() => animController.Drumming(true);
    public override State? RunCurrentState() => greatSpot.Contains<IDrumBuffable>() ? this : idleState;
    public override void RunOnExit() => animController.Drumming(false);

    public void Hearten()
    {
        greatSpot.CollectAll(_unitsInVicinity);
        foreach (var unit in _unitsInVicinity) unit.HealthBuff(healthBuff);
    }
}
