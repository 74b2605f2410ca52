namespace Fenholt.Practice;

/// <summary>Pigs beside a damaged wall repair it while no enemy is near.</summary>
public sealed class Menders : Component
{
    const float ShakeEvery = 1;

    public required BaseRepair repair;
    public required LightWeightSpotRange friends;

    double _shakesAt;

    protected override void OnFrame()
    {
        if (!friends.CollidedWithObstacle || !repair.EligibleToRepair || !repair.Repair(friends.CollidedLayers.Count) || World.Time.Now < _shakesAt) return;
        _shakesAt = World.Time.Now + ShakeEvery;
        repair.Shake?.StartShake();
    }
}
