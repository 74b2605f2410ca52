/*
 * Turns its object by _rotationSpeed times the length of the frame, so the speed does not depend
 * on the frame rate.
 */
namespace Fenholt.Meta;

/// <summary>Rotates slowly.</summary>
public sealed class RewardRotateAnimation : Component
{
    /// <summary>Degrees per second.</summary>
    public float _rotationSpeed = 10;

    protected override void OnFrame() => Transform.Angle += _rotationSpeed * World.Time.Delta;
}
