/*
 * Opens a stall and sells for as long as the worker stands at it. The start finds the stall and
 * its trade, the first run after his arrival activates the stall, and the stop closes it.
 */
namespace Fenholt.Units;

/// <summary>Stands behind the stall until the hero calls or an enemy comes.</summary>
public sealed class WorkerMerch : WorkState
{
    public SpotRange spot = null!;

    ArcheryEquipInteractionZone? _stall;
    BowTrade? _trade;

    public override void RunOnStart()
    {
        base.RunOnStart();
        _stall = recruit.WorkZone as ArcheryEquipInteractionZone;
        _trade = _stall?.Get<BowTrade>();
    }

    public override State? RunCurrentState()
    {
        if (recruit.Occupied || _stall is null || spot.Contains<Enemy>()) return idleState;
        if (!Stands) return this;
        if (!_stall.workBase.Active)
        {
            _stall.Activate();
            recruit.Movement.RotateRight();
        }
        // A stall without a BowTrade still opens, but sells nothing.
        _trade?.Sell(World.Time.Delta);
        return this;
    }

    protected override void Stop()
    {
        _stall?.Open(false);
        _stall = null;
        base.Stop();
    }
}
