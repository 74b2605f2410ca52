using System.Numerics;

namespace Fenholt.Engine;

/// <summary>Shows the live <see cref="VirtualCamera"/> and blends when it changes, even while the game is paused.</summary>
public sealed class CameraBrain : Component
{
    Camera _camera = null!;
    Vector3 _fromPlace;
    float _fromView, _blended;
    bool _wasAway;

    public float DefaultBlendTime { get; set; } = 1;
    public VirtualCamera? Live { get; private set; }

    protected override void OnCreated() => _camera = Require<Camera>();

    internal override void JoinSystem(World world) => world.Cameras.Join(this);

    internal override void LeaveSystem(World world)
    {
        world.Cameras.Leave(this);
        _wasAway = true;
    }

    internal void Show(VirtualCamera next, float seconds)
    {
        // If other code moved the camera while this was disabled, the blend starts from there.
        if (next != Live || _wasAway)
        {
            // The first camera of a scene is shown without a blend.
            _blended = Live is null ? DefaultBlendTime : 0;
            (_fromPlace, _fromView, Live, _wasAway) = (Transform.Position, _camera.FieldOfView, next, false);
        }
        _blended += seconds;
        var share = _blended < DefaultBlendTime ? Ease.InOutSine.At(_blended / DefaultBlendTime) : 1;
        Transform.Position = Vector3.Lerp(_fromPlace, next.ShownPlace, share);
        _camera.FieldOfView = float.Lerp(_fromView, next.FieldOfView, share);
    }
}
