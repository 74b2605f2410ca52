namespace Fenholt.Practice;

/// <summary>Knows whether there is anybody or anything to bite within its box.</summary>
public sealed class ZombieSpotRange : SpotRange
{
    public bool CollidedWithObstacle { get; private set; }

    protected override void OnTriggerEnter(Collider other)
    {
        base.OnTriggerEnter(other);
        CollidedWithObstacle = HoldsPrey;
    }

    protected override void OnTriggerExit(Collider other)
    {
        base.OnTriggerExit(other);
        CollidedWithObstacle = HoldsPrey;
    }

    protected override void OnDisabled()
    {
        ForgetAll();
        CollidedWithObstacle = false;
    }

    bool HoldsPrey => Contains<UnitObject>() || Contains<Base>();
}
