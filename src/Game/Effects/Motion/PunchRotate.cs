/*
 * Creates one punch tween at the first call and replays it afterwards, so later changes to the
 * fields have no effect.
 */
namespace Fenholt.Effects;

/// <summary>Lets an object wobble in place.</summary>
public sealed class PunchRotate : Component
{
    public Curve? customEase;

    /// <summary>In degrees.</summary>
    public float punchScale = 12;
    public float duration = 0.6f;
    public float vibrato = 6;
    public float elasticity = 1;

    Tween? _currentTween;

    public void StartRotate()
    {
        if (_currentTween is not null)
        {
            // Completing first ends a running wobble, so that the restart begins from the resting
            // angle.
            _currentTween.Complete();
            _currentTween.Restart();
            return;
        }
        _currentTween = Transform.PunchRotation(new(0, 0, punchScale), duration, (int)vibrato, elasticity, addsUp: true);
        if (customEase is not null) _currentTween.Eased(customEase);
    }
}
