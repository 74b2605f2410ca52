namespace Fenholt.UI;

/// <summary>Notices when the pointer is drawn across the right half of the screen.</summary>
public sealed class SwipeManager : Component
{
    /// <summary>In pixels; a swipe goes farther than this.</summary>
    public float swipeDistance = 150;

    public event Action? OnSwipeLeft;
    public event Action? OnSwipeRight;

    Vector2 _startTouchPosition;
    bool _isSwiping;

    protected override void OnFrame()
    {
        var input = World.Input;
        if (input.IsPressed(Key.MouseLeft))
        {
            _startTouchPosition = input.Pointer;
            _isSwiping = _startTouchPosition.X > (int)World.Drawing.ScreenSize.X / 2;
        }
        if (!_isSwiping || !input.IsReleased(Key.MouseLeft)) return;
        _isSwiping = false;
        DetectSwipe(input.Pointer - _startTouchPosition);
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
