namespace Fenholt.Story;

/// <summary>The camera that makes the picture when somebody first asks.</summary>
public sealed class MainCameraTransformProvider : TransformProvider
{
    Transform? _mainCamera;

    public override Transform? GetTransform() => _mainCamera.Alive() ? _mainCamera : _mainCamera = World.Drawing.Camera?.Transform;
}
