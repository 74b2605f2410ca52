namespace Fenholt.Practice;

/// <summary>Prevents characters from accelerating towards one side. A character that leaves on that side stays blocked.</summary>
public sealed class PlayerMoveBlocker : Component
{
    public BlockDirection blockDirection;

    protected override void OnTriggerEnter(Collider other)
    {
        if (blockDirection != BlockDirection.None && other.TryGet<Movement>(out var movement)) movement.BlockDirection = blockDirection;
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (blockDirection == BlockDirection.None || !other.TryGet<Movement>(out var movement)) return;
        var blocked = blockDirection == BlockDirection.Left ? MovementDirection.Left : MovementDirection.Right;
        if (movement.Direction != blocked) movement.BlockDirection = BlockDirection.None;
    }
}
