namespace Fenholt.Effects;

/// <summary>Moves the camera nearer to its target or further away.</summary>
public sealed class ChangeLens : Component
{
    VirtualCamera _camera = null!;
    Tween? _lensTween;

    protected override void OnCreated() => _camera = Require<VirtualCamera>();

    /// <summary>Completes the previous zoom first, so that a zoom by 2 and one by 1/2 always lead back to the original distance.</summary>
    public void ChangeLensSize(float zoom, float time, Ease ease)
    {
        _lensTween?.Complete();
        _lensTween = World.Tweens.To(this, () => _camera.TrackedOffset.Z, SetDistance, _camera.TrackedOffset.Z / zoom, time).Eased(ease);
    }

    void SetDistance(float z) => _camera.TrackedOffset = _camera.TrackedOffset with { Z = z };
}
