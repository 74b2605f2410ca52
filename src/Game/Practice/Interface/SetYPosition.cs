/*
 * Tweens its own height to that of a given element, replacing a slide that is still running.
 */
namespace Fenholt.Practice;

/// <summary>Slides vertically to another element.</summary>
public sealed class SetYPosition : Component
{
    public float moveTime = 0.3f;
    public Curve? curve;

    public void SetPosition(Transform positionHolder)
    {
        Transform.KillTweens();
        var slide = Transform.MoveYTo(positionHolder.Position.Y, moveTime);
        if (curve is not null) slide.Eased(curve);
    }
}
