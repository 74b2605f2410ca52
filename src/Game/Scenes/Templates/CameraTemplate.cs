namespace Fenholt.Scenes;

/// <summary>The main camera of a level. It shows the view of the virtual camera with the highest priority.</summary>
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

    /// <summary>Shows more sky on less wide screens, so that the visible part of the road stays the same.</summary>
    public static VirtualCameraAspectMatchChanger Fit() => new() { _squareFow = 55 };

    /// <summary>Follows a character along the strip.</summary>
    public static VirtualCamera Follow(SceneObject character) => new()
    {
        Priority = 10,
        Follow = character.Transform,
        TrackedOffset = new(0, Landscape.Ground - Landscape.EyeHeight, Camera.UsualDistance),
        Damping = 0.12f,
    };
}
