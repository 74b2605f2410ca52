namespace Fenholt.UI;

/// <summary>
/// Lies behind all views and detects swipes that start in the right half of the screen. Elements in front of it
/// handle drags themselves.
/// </summary>
public sealed class SwipeManager : Component, IPointerDrag
{
    /// <summary>The minimum distance of a swipe in pixels.</summary>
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

    /// <summary>A swipe to the right shows the view on the left.</summary>
    void DetectSwipe(Vector2 way)
    {
        var distance = MathF.Abs(way.X);
        if (distance <= MathF.Abs(way.Y) || distance <= swipeDistance) return;
        if (way.X > 0) OnSwipeLeft?.Invoke();
        else OnSwipeRight?.Invoke();
    }
}
