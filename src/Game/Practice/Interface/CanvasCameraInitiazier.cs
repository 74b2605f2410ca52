namespace Fenholt.Practice;

/// <summary>Binds the canvas on its object to the camera that makes the picture.</summary>
public sealed class CanvasCameraInitiazier : Component
{
    protected override void OnEnabled() => Require<Canvas>().WorldCamera = World.Drawing.Camera;
}
