namespace Fenholt.Story;

/// <summary>The place where a quest can be done.</summary>
public class QuestDestination : Component
{
    /// <summary>The position of the arrow, relative to the ground.</summary>
    public Vector2 _pointerOffset;

    public Vector3 PointerPlace => Position + new Vector3(_pointerOffset, 0);

    /// <summary>Whether the place is in view, with enough room for the arrow.</summary>
    public bool IsVisible => World.Drawing.Camera?.WorldToViewport(Position) is { X: >= 0.03f and <= 0.97f, Y: >= 0 and <= 1 };
}
