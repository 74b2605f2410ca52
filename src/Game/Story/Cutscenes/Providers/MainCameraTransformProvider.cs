namespace Fenholt.Story;

/// <summary>Provides the camera that is active at the first call.</summary>
public sealed class MainCameraTransformProvider : TransformProvider
{
    Transform? _mainCamera;

    public override Transform? GetTransform() => _mainCamera.Alive() ? _mainCamera : _mainCamera = World.Drawing.Camera?.Transform;
}
