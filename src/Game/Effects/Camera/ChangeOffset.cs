/*
 * Animates the horizontal tracked offset of the virtual camera. A new move kills the running one
 * and starts from the offset reached so far, so the picture does not jump.
 */
namespace Fenholt.Effects;

/// <summary>Moves the camera's target towards one side of the picture.</summary>
public sealed class ChangeOffset : Component
{
    VirtualCamera _camera = null!;
    Tween? _lean;

    protected override void OnCreated() => _camera = Require<VirtualCamera>();

    public void ChangeSmoothOffset(float shoulderOffset, float time, Ease ease)
    {
        _lean?.Kill();
        _lean = World.Tweens.To(this, () => _camera.TrackedOffset.X, SetOffset, shoulderOffset, time).Eased(ease);
    }

    void SetOffset(float x) => _camera.TrackedOffset = _camera.TrackedOffset with { X = x };
}
