namespace Fenholt.Units;

/// <summary>A unit that builds. A building site adds up the speed of all its workers.</summary>
public abstract class WorkerUnit : Defender
{
    const int HeartsOfHealedWound = 50;

    public string workerType { get; set; } = "";
    public float _buildingSpeedCoef = 1;

    public float buildingSpeedCoef => _buildingSpeedCoef * WorkSpeed;

    /// <summary>Multiplies the speed of all its work.</summary>
    public float WorkSpeed { get; private set; } = 1;

    public override void MultiplyWorkSpeed(float factor) => WorkSpeed *= factor;

    protected override void WoundHeals()
    {
        healParticles?.Stop();
        healParticles?.Emit(HeartsOfHealedWound);
    }

    protected override bool IsBusy => base.IsBusy || HasWorkZone;
}
