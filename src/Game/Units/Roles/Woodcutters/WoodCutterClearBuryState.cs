/*
 * Hammers on a grave until it may no longer be cleared or the unit joins the hero's squad. The
 * start takes the zone and has the unit turn to it on arrival, each run deals damage by time, and
 * the stop drops both. The hits of the animation only tell the prop that it was struck; they deal
 * no damage.
 */
namespace Fenholt.Units;

/// <summary>Breaks up a grave before its zombies wake.</summary>
public sealed class WoodCutterClearBuryState : HammerState
{
    public required WoodCutterAnimationController anim;

    /// <summary>Damage per second.</summary>
    public float gatherPower;

    ClearBuryInteractionZone? _place;

    public override void RunOnStart()
    {
        base.RunOnStart();
        _place = recruit.WorkZone as ClearBuryInteractionZone;
        recruit.Movement.OnReachedDestination.AddListener(Turn);
    }

    public override State? RunCurrentState()
    {
        if (recruit.Occupied || _place is not { MayBeCleared: true } place) return idleState;
        if (!Stands) return this;
        Hammer(true);
        // With gatherPower 10, WorkSpeed 1.5 and Delta 0.02 this run deals 0.3.
        place.Grave.DealDamage(gatherPower * ((WorkerUnit)recruit).WorkSpeed * World.Time.Delta);
        return this;
    }

    protected override void Stop()
    {
        recruit.Movement.OnReachedDestination.RemoveListener(Turn);
        _place = null;
        base.Stop();
    }

    protected override void Hammer(bool value) => anim.Hammer(value);

    protected override void OnHammerHit() => _place?.Grave.Get<StruckProp>()?.onReceiveDamage.Invoke();

    void Turn()
    {
        if (_place is not null) recruit.Movement.RotateTowards(_place.Position);
    }
}
