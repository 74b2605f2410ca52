namespace Fenholt.Effects;

/// <summary>Brings what its camera follows nearer or moves it away.</summary>
public sealed class ChangeLens : Component
{
    VirtualCamera _camera = null!;
    Tween? _lensTween;

    protected override void OnCreated() => _camera = Require<VirtualCamera>();

    /// <summary>A zoom by 2 and one by 1/2 lead back to where they began, however quickly they follow each other.</summary>
    public void ChangeLensSize(float zoom, float time, Ease ease)
    {
        _lensTween?.Complete();
        _lensTween = World.Tweens.To(this, () => _camera.TrackedOffset.Z, SetDistance, _camera.TrackedOffset.Z / zoom, time).Eased(ease);
    }

    void SetDistance(float z) => _camera.TrackedOffset = _camera.TrackedOffset with { Z = z };
}
