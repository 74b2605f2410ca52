namespace Fenholt.Scenes;

/// <summary>The eye of a level: it shows what the virtual camera of highest priority sees.</summary>
public static class CameraTemplate
{
    public static SceneObject Build()
    {
        var camera = new Camera();
        return new("MainCamera")
        {
            Position = new(0, Landscape.EyeHeight, -Camera.UsualDistance),
            Components = { camera, new CameraBrain(), new CameraShake(), new CameraViewSegmentProvider { camera = camera } },
        };
    }

    /// <summary>Squarer screens show more of the sky, so that they show no less of the road.</summary>
    public static VirtualCameraAspectMatchChanger Fit() => new() { _squareFow = 55 };

    /// <summary>Walks along with somebody on the strip.</summary>
    public static VirtualCamera Follow(SceneObject character) => new()
    {
        Priority = 10,
        Follow = character.Transform,
        TrackedOffset = new(0, Landscape.Ground - Landscape.EyeHeight, Camera.UsualDistance),
        Damping = 0.12f,
    };
}
