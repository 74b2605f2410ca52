namespace Fenholt.Units;

/// <summary>An object that reacts when the hero stands in front of it, such as a building site or a hint.</summary>
public interface IPlayerTrigger
{
    void PlayerEnterTrigger();
    void PlayerExitTrigger();
}

/// <summary>Looks ahead of the hero, notifies the nearest trigger and lets it blink.</summary>
public sealed class ForwardChecker : SpotRange
{
    readonly List<Collider> _triggers = [];
    SpriteBlink? _blinked;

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
        if (other.Get<SpriteBlink>() is { } left)
        {
            left.RefreshBlink();
            _blinked = null;
        }
        other.Get<IPlayerTrigger>()?.PlayerExitTrigger();
    }

    void EnterNearest()
    {
        if (_triggers.MinBy(trigger => Vector3.DistanceSquared(trigger.Position, Position)) is not { } nearest) return;
        nearest.Get<IPlayerTrigger>()?.PlayerEnterTrigger();
        if (nearest.Get<SpriteBlink>() is not { } blink || blink == _blinked) return;
        blink.BlinkOnce();
        _blinked = blink;
    }
}
