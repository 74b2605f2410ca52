/*
 * Limits a character's X range to the collider's on entry and lifts the limit on exit, raising an
 * event for the player.
 */
namespace Fenholt.Units;

/// <summary>Keeps characters between its ends while they are inside.</summary>
public class MoveZone : Component
{
    public required BoxCollider col;

    public event Action? OnEnterPlayer;
    public event Action? OnExitPlayer;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!other.TryGet<Movement>(out var movement)) return;
        movement.SetBounds(col.Bounds.MinX, col.Bounds.MaxX);
        if (other.TryGet<Player>(out _)) OnEnterPlayer?.Invoke();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (!other.TryGet<Movement>(out var movement)) return;
        // Clears the limits altogether; bounds set before entry do not come back.
        movement.SetBoundsUnlimited();
        if (other.TryGet<Player>(out _)) OnExitPlayer?.Invoke();
    }
}
