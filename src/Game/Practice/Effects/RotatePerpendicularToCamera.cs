/*
 * Waits for the delay, then takes the camera's rotation combined with a half turn about Y; without
 * a camera nothing changes.
 */
namespace Fenholt.Practice;

/// <summary>Turns its object towards the camera, once.</summary>
public sealed class RotatePerpendicularToCamera : Component
{
    public float delay = 1;

    protected override void OnFirstRun() => Delay(delay, () =>
    {
        if (World.Scenes.Find<Camera>() is { } camera) Transform.Rotation = Angles.Euler(0, 180, 0) * camera.Transform.Rotation;
    });
}
