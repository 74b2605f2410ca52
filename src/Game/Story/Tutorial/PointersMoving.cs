namespace Fenholt.Story;

/// <summary>Moves a pointer back and forth while it is shown, also while the game is paused.</summary>
public sealed class PointersMoving : Component
{
    public bool isMovingUpDown;
    public required UIRect pointer;
    public float distance = 20;

    Tween? _moving;
    Vector2 _rest;

    protected override void OnEnabled()
    {
        _rest = pointer.AnchoredPosition;
        _moving = isMovingUpDown
            ? RectMove.DOMoveUpDown(pointer, 1, distance, loop: true, Ease.Linear)
            : RectMove.DOMoveOnSides(pointer, 1, distance, MovementDirection.Left, loop: true, Ease.Linear);
        _moving.Unscaled();
    }

    protected override void OnDisabled()
    {
        _moving?.Kill();
        pointer.AnchoredPosition = _rest;
    }
}
