/*
 * Repairs the zone to which the unit was sent, by time, and throws chips at each hit of the
 * hammer. The start takes the zone and creates the effect, each run repairs a little, and the stop
 * destroys the effect. On exit a unit with neither a squad nor a work zone tries to join a defence
 * line again.
 */
namespace Fenholt.Units;

/// <summary>Repairs a damaged building until it is whole or an enemy comes.</summary>
public sealed class WoodCutterRepairState : HammerState
{
    const int ChipsOfBlow = 5;

    public float repairSpeedCoef = 1;
    public required WoodCutterAnimationController anim;
    public SpotRange greatSpot = null!;

    /// <summary>Finds the defence line to rejoin.</summary>
    public SpotRange spot = null!;

    /// <summary>Chips from each blow.</summary>
    public required Template hitVFXPool;

    BaseRepairZone? _baseToRepair;
    ParticleSystem? _hitVFX;

    public override void RunOnStart()
    {
        base.RunOnStart();
        anim.EquipForWork();
        // With an enemy near, the unit keeps its place, since the next run goes straight back to
        // idle.
        if (!greatSpot.Contains<Enemy>()) recruit.BelongTo(null);
        _baseToRepair = recruit.WorkZone as BaseRepairZone;
        if (_baseToRepair is not null) _hitVFX = Object.Scene!.Create(hitVFXPool, _baseToRepair.VfxPosition).Require<ParticleSystem>();
    }

    public override State? RunCurrentState()
    {
        if (recruit.Occupied || greatSpot.Contains<Enemy>() || _baseToRepair is not { IsActiveAndEnabled: true }) return idleState;
        if (!Stands) return this;
        // A false result ends the state before the hammer is raised again.
        if (!_baseToRepair.Repair(World.Time.Delta, repairSpeedCoef)) return idleState;
        Hammer(true);
        return this;
    }

    public override void RunOnExit()
    {
        // The base exit comes first, so that the check below sees the work zone as it leaves it.
        base.RunOnExit();
        if (recruit is { Occupied: false, HasWorkZone: false } && spot.Get<RecruitsStacking>(out var stacking))
            stacking.TryAddToBack(recruit, StackingPosition.Front, doSort: true);
    }

    protected override void Stop()
    {
        base.Stop();
        // This state created the effect, so it must destroy it. Both fields then become null, and
        // a late hit does nothing.
        _hitVFX?.Object.Destroy();
        (_hitVFX, _baseToRepair) = (null, null);
    }

    protected override void Hammer(bool value) => anim.Hammer(value);

    protected override void OnHammerHit()
    {
        _baseToRepair?.shake?.StartShake();
        _hitVFX?.Emit(ChipsOfBlow);
    }
}
