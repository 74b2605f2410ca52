/*
 * Keeps a flag that tells whether the sensor holds a unit or a structure, recomputed on each enter
 * and exit.
 */
namespace Fenholt.Practice;

/// <summary>Detects whether a pig or a structure is within its box.</summary>
public sealed class ZombieSpotRange : SpotRange
{
    public bool CollidedWithObstacle { get; private set; }

    protected override void OnTriggerEnter(Collider other)
    {
        // The base call comes first because HoldsPrey depends on the contacts it records.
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
        // Contacts and flag are cleared together, so that a re-enabled sensor starts empty.
        ForgetAll();
        CollidedWithObstacle = false;
    }

    bool HoldsPrey => Contains<UnitObject>() || Contains<Base>();
}
