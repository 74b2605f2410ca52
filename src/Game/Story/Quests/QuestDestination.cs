namespace Fenholt.Story;

/// <summary>Where a quest is to be done.</summary>
public class QuestDestination : Component
{
    /// <summary>Of the arrow, from the ground.</summary>
    public Vector2 _pointerOffset;

    public Vector3 PointerPlace => Position + new Vector3(_pointerOffset, 0);

    /// <summary>With enough room for the arrow.</summary>
    public bool IsVisible => World.Drawing.Camera?.WorldToViewport(Position) is { X: >= 0.03f and <= 0.97f, Y: >= 0 and <= 1 };
}
