namespace Fenholt.UI;

/// <summary>
/// Lies behind all views and notices when the pointer is drawn across its right half. Whatever lies over it
/// keeps its drags to itself.
/// </summary>
public sealed class SwipeManager : Component, IPointerDrag
{
    /// <summary>In pixels; a swipe goes farther than this.</summary>
    public float swipeDistance = 150;

    public event Action? OnSwipeLeft;
    public event Action? OnSwipeRight;

    Vector2 _startTouchPosition;
    bool _isSwiping;

    public void OnDragBegin(PointerEvent pointer)
    {
        _startTouchPosition = World.Interface.ToPixels(pointer.Point - pointer.Move);
        _isSwiping = _startTouchPosition.X > World.Drawing.ScreenSize.X / 2;
    }

    public void OnDrag(PointerEvent pointer) { }

    public void OnDragEnd(PointerEvent pointer)
    {
        if (_isSwiping) DetectSwipe(pointer.Pixel - _startTouchPosition);
    }

    /// <summary>Who draws to the right pulls the view on the left in.</summary>
    void DetectSwipe(Vector2 way)
    {
        var distance = MathF.Abs(way.X);
        if (distance <= MathF.Abs(way.Y) || distance <= swipeDistance) return;
        if (way.X > 0) OnSwipeLeft?.Invoke();
        else OnSwipeRight?.Invoke();
    }
}
