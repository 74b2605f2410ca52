namespace Fenholt.Practice;

/// <summary>Slides horizontally to another element, even while the game is paused.</summary>
public sealed class SetXPosition : Component
{
    public float moveTime = 0.3f;
    public Curve? curve;

    public void SetPosition(Transform positionHolder)
    {
        Transform.KillTweens();
        var slide = Transform.MoveXTo(positionHolder.Position.X, moveTime).Unscaled();
        if (curve is not null) slide.Eased(curve);
    }
}
