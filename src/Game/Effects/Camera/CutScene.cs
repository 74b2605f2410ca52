namespace Fenholt.Effects;

/// <summary>Pauses the game and shows a place, with black bars at the edges of the screen.</summary>
public sealed class CutScene : Component
{
    const int LivePriority = 20;
    const float BarGrowth = 2, BarTime = 1;

    public required ScreenBorders blackBorders;
    public required VirtualCamera zoomCamera;

    bool _isActive;

    public void ZoomTo(Vector3 zoomPosition, float waitTime)
    {
        if (_isActive) return;
        zoomCamera.Position = zoomPosition;
        StartRoutine(Zoom(waitTime));
    }

    public void SetZoomPriority(int prio) => zoomCamera.Priority = prio;

    IEnumerator<Wait> Zoom(float waitTime)
    {
        _isActive = true;
        World.Time.Hold(this);
        var stay = Object.Scene!.Find<CameraBrain>()!.DefaultBlendTime + waitTime;
        SetZoomPriority(LivePriority);
        blackBorders.SetBorders(BarGrowth, BarTime);
        yield return Wait.RealSeconds(stay);
        SetZoomPriority(0);
        blackBorders.SetBorders(-BarGrowth, BarTime);
        yield return Wait.RealSeconds(stay);
        World.Time.Release(this);
        _isActive = false;
    }

    /// <summary>The routine and the pause have ended with the object, so this only resets the camera.</summary>
    protected override void OnDisabled()
    {
        if (!_isActive) return;
        SetZoomPriority(0);
        _isActive = false;
    }
}
