/*
 * Runs one physics-timed tween at a time: a dash requested while another is running is ignored,
 * and every tween update checks the optional range for an obstacle.
 */
namespace Fenholt.Actors;

/// <summary>A dash forwards that ends at the first obstacle.</summary>
public sealed class Swift : Component
{
    Tween? _currentTwen;

    public void RapidMove(float jumpPower, float jumpDuration, Ease ease, LightWeightSpotRange? lwSpot)
    {
        if (_currentTwen is { IsOver: false }) return;
        // A negative X scale reverses the dash, and its size stretches it: scale -2 with power 3
        // gives -6 along Right.
        _currentTwen = Transform.MoveBy(Transform.Right * (Transform.LocalScale.X * jumpPower), jumpDuration)
            .On(TimeBase.Physics).Eased(ease)
            .OnUpdate(() =>
            {
                if (lwSpot.Alive() && lwSpot.CollidedWithObstacle) KillRapidMove();
            });
    }

    public void KillRapidMove()
    {
        _currentTwen?.Kill();
        _currentTwen = null;
    }
}
