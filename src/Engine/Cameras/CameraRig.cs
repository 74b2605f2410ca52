/*
 * Each frame, RunFrame moves the joined cameras first and then hands one of them to the joined
 * brains, so that a brain blends towards a place computed in the same frame.
 */
namespace Fenholt.Engine;

/// <summary>Moves all cameras after the objects that they follow, and before other code reads their positions.</summary>
sealed class CameraRig(GameTime time)
{
    readonly List<VirtualCamera> _cameras = [];
    readonly List<CameraBrain> _brains = [];

    public void Join(VirtualCamera camera) => _cameras.Add(camera);
    public void Leave(VirtualCamera camera) => _cameras.Remove(camera);
    public void Join(CameraBrain brain) => _brains.Add(brain);
    public void Leave(CameraBrain brain) => _brains.Remove(brain);

    public void RunFrame()
    {
        VirtualCamera? live = null;
        foreach (var camera in _cameras)
        {
            camera.Move(time);
            // With >=, the later joined of equal priorities wins: of 5, 5 and 3, the second is
            // shown.
            if (live is null || camera.Priority >= live.Priority) live = camera;
        }
        if (live is null) return;
        foreach (var brain in _brains) brain.Show(live, time.UnscaledDelta);
    }
}
