namespace Fenholt.Units;

/// <summary>A unit that builds. A site adds up the speeds of its builders.</summary>
public abstract class WorkerUnit : Defender
{
    const int HeartsOfHealedWound = 50;

    public string workerType { get; set; } = "";
    public float _buildingSpeedCoef = 1;

    public float buildingSpeedCoef => _buildingSpeedCoef * WorkSpeed;

    /// <summary>Factor for building, gathering and clearing.</summary>
    public float WorkSpeed { get; private set; } = 1;

    public override void MultiplyWorkSpeed(float factor) => WorkSpeed *= factor;

    protected override void WoundHeals()
    {
        healParticles?.Stop();
        healParticles?.Emit(HeartsOfHealedWound);
    }

    protected override bool IsBusy => base.IsBusy || HasWorkZone;
}
