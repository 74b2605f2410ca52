namespace Fenholt.Practice;

/// <summary>Repairs a simple structure while pigs work on it and no enemy is near.</summary>
public sealed class BaseRepair : Component
{
    public required Base baseToRepair;
    public required LightWeightSpotRange baseEnemySpotRange;

    /// <summary>Health per second.</summary>
    public float healValue;

    Shake? _shake;

    public Shake? Shake => _shake ??= baseToRepair.Get<Shake>();
    public Vector3 VfxPosition => Position;

    public bool EligibleToRepair =>
        baseToRepair.Health < baseToRepair.MaxHealth && baseToRepair.Get<BoxCollider>() is { Enabled: true } && !baseEnemySpotRange.CollidedWithObstacle;

    public bool Repair() => Repair(1);
    public bool Repair(float magnifier) => baseToRepair.Heal(healValue * magnifier * World.Time.Delta);
}
