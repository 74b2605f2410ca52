/*
 * Sets the camera's Depth to the greatest depth among the scene's other cameras plus
 * _priorityOffset, on enabling or on request.
 */
namespace Fenholt.Story;

/// <summary>Draws the camera on the same object in front of all others.</summary>
public sealed class CameraHighestPrioritySetter : Component
{
    public float _priorityOffset = 1;
    public bool _setHighestPriorityOnActivate = true;

    Camera _camera = null!;

    protected override void OnCreated() => _camera = Require<Camera>();

    protected override void OnEnabled()
    {
        if (_setHighestPriorityOnActivate) SetHighestPriority();
    }

    public void SetHighestPriority()
    {
        var others = Object.Scene!.FindAll<Camera>();
        // If it stayed in the list, its own depth could count, and repeated calls would raise it
        // further.
        others.Remove(_camera);
        // With others at 0 and 3 and an offset of 1, the depth becomes 4.
        if (others.Count > 0) _camera.Depth = others.Max(static camera => camera.Depth) + _priorityOffset;
    }
}
