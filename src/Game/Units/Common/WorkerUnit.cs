namespace Fenholt.Units;

/// <summary>A unit that builds. A site adds up the speed of all who work on it.</summary>
public abstract class WorkerUnit : Defender
{
    const int HeartsOfHealedWound = 50;

    public string workerType { get; set; } = "";
    public float _buildingSpeedCoef = 1;

    public float buildingSpeedCoef => _buildingSpeedCoef * WorkSpeed;

    /// <summary>A factor on whatever it does with its hands.</summary>
    public float WorkSpeed { get; private set; } = 1;

    public override void MultiplyWorkSpeed(float factor) => WorkSpeed *= factor;

    /// <summary>At once, whatever it has been doing.</summary>
    public void BuildAt(ConstructionGroup site)
    {
        BelongTo(null);
        // Also what it is just about to finish elsewhere.
        stateManager.SwitchState("idle");
        TakePlace(site);
        stateManager.SwitchState("build");
    }

    protected override void WoundHeals()
    {
        healParticles?.Stop();
        healParticles?.Emit(HeartsOfHealedWound);
    }

    protected override bool IsBusy => base.IsBusy || HasWorkZone;
}
