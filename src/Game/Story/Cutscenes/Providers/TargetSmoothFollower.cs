/*
 * Looks both transforms up when enabled, then moves the follower in each late frame a share of the
 * way to the position mixed from target, offset and follower. Rotation is not followed, whatever
 * the settings say.
 */
namespace Fenholt.Story;

/// <summary>Moves one object smoothly after another.</summary>
public sealed class TargetSmoothFollower : Component
{
    public required TransformProvider _targetTransformProvider;
    public required TransformProvider _followerTransformProvider;
    public DonorTransformApplySettings _transformFollowSettings = new(true, true, false, false);
    public Vector3 _offset;
    public bool _applyTransfomOnActivate;

    /// <summary>The part of the distance that is covered per second.</summary>
    public float _smoothSpeed = 0.125f;

    Transform? _target, _follower;

    protected override void OnEnabled()
    {
        (_target, _follower) = (_targetTransformProvider.GetTransform(), _followerTransformProvider.GetTransform());
        // A share of 1 puts the follower at its goal at once.
        if (_applyTransfomOnActivate) Move(1);
    }

    /// <summary>
    /// The clamp keeps a long frame from overshooting: a speed of 4 and a delta of 0.5 give 2,
    /// which is cut to 1.
    /// </summary>
    protected override void OnLateFrame() => Move(Math.Clamp(_smoothSpeed * World.Time.Delta, 0, 1));

    void Move(float share)
    {
        if (_target.Alive() && _follower.Alive())
            _follower.Position = Vector3.Lerp(_follower.Position, _transformFollowSettings.GetMixedPosition(_target, _follower, _offset), share);
    }
}
