namespace Fenholt.Practice;

/// <summary>Assigns the current camera to the canvas on its object.</summary>
public sealed class CanvasCameraInitiazier : Component
{
    protected override void OnEnabled() => Require<Canvas>().WorldCamera = World.Drawing.Camera;
}
