/*
 * Takes over a unit's movement until the unit is activated. Init must come first, since the other
 * steps use the unit and its movement; after it come the destination and the seat. OnFrame then
 * walks the unit to its target, and arrival can make it sit. ActivateUnit gives control back to
 * the unit, frees the seat and removes this component.
 */
namespace Fenholt.Units;

/// <summary>Keeps a newcomer inactive: it walks to its seat by the fire and waits there for the hero's call.</summary>
public sealed class UnitObject_Inactive : Component
{
    public StateManager _stateManager = null!;
    public Movement _movement = null!;

    Transform? _destination;
    StayPoint? _stayPoint;

    /// <summary>Raised once, when the unit becomes active.</summary>
    public event Action? OnBecomeActive;
    public UnitObject Recruit { get; private set; } = null!;
    public bool TrySitOnEnd { get; set; } = true;

    protected override void OnFrame()
    {
        if (!_movement.Enabled) return;
        // The target is read anew each frame, so the unit follows it if it moves. Once it is gone,
        // the unit stops.
        if (_destination.Alive()) _movement.MoveTo(_destination.Position, freezeRotation: false);
        else if (_movement.Direction != MovementDirection.Stand) _movement.FullStop();
    }

    public void Init(UnitObject recruit)
    {
        (Recruit, _movement, _stateManager) = (recruit, recruit.Movement, recruit.stateManager);
        // Movement stays enabled, because OnFrame still needs it for the walk.
        recruit.Enabled = _stateManager.Enabled = false;
    }

    public void SetDestination(Transform target)
    {
        // TrySitOnEnd is read only here, so it must be set before the destination.
        if (TrySitOnEnd) _movement.OnReachedDestination.AddListener(TrySit);
        _destination = target;
    }

    public void SetDestination(Vector3 position)
    {
        // OnFrame follows a Transform, so a bare position needs an object to carry it.
        var place = new SceneObject("TempDestination") { Position = position };
        Object.Scene!.Add(place);
        SetDestination(place.Transform);
    }

    public void SetStayPoint(StayPoint stay)
    {
        _stayPoint = stay;
        stay.Occupie();
        // A unit that dies while it waits gives its seat back.
        Recruit.onDie += LeaveSeat;
    }

    void LeaveSeat(UnitObject unit)
    {
        // Runs on death or activation, whichever comes first. Without this, a later death would
        // call it again.
        unit.onDie -= LeaveSeat;
        _stayPoint?.Free();
        _stayPoint = null;
    }

    public void TrySit()
    {
        // Sitting down happens once; later arrivals must not trigger it again.
        _movement.OnReachedDestination.RemoveListener(TrySit);
        Object.GetBelow<Animator>()?.SetTrigger("Sit");
    }

    public void ActivateUnit()
    {
        Recruit.Enabled = true;
        LeaveSeat(Recruit);
        _stateManager.Enabled = true;
        Object.GetBelow<Animator>()?.SetTrigger("StandUp");
        var woken = OnBecomeActive;
        // Cleared before the call, so a listener that activates the unit again does not raise the
        // event twice.
        OnBecomeActive = null;
        woken?.Invoke();
        Destroy();
    }
}
