namespace Fenholt.Units;

/// <summary>Reacts when the hero stands before it: building places and hints.</summary>
public interface IPlayerTrigger
{
    void PlayerEnterTrigger();
    void PlayerExitTrigger();
}

/// <summary>Looks ahead of the hero and tells the nearest thing that waits for him.</summary>
public sealed class ForwardChecker : SpotRange
{
    readonly List<Collider> _triggers = [];

    protected override void OnTriggerEnter(Collider other)
    {
        base.OnTriggerEnter(other);
        if (other.Get<IPlayerTrigger>() is null) return;
        _triggers.Add(other);
        EnterNearest();
    }

    protected override void OnTriggerExit(Collider other)
    {
        base.OnTriggerExit(other);
        if (!_triggers.Remove(other)) return;
        EnterNearest();
        other.Get<IPlayerTrigger>()?.PlayerExitTrigger();
    }

    void EnterNearest() =>
        _triggers.MinBy(trigger => Vector3.DistanceSquared(trigger.Position, Position))?.Get<IPlayerTrigger>()?.PlayerEnterTrigger();
}
