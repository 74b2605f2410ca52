/*
 * Gives globalCamera to the listed canvases on creation, and to the registered ones on its own
 * first run.
 */
namespace Fenholt.Practice;

/// <summary>Assigns the camera to all canvases of a scene.</summary>
public sealed class CanvasesManager : Component
{
    public List<Canvas> canvases = [];
    public required Camera globalCamera;

    readonly List<ManagableCanvas> _dynamicCanvases = [];

    public void RegisterCanvas(ManagableCanvas canvas) => _dynamicCanvases.Add(canvas);
    public void UnregisterCanvas(ManagableCanvas canvas) => _dynamicCanvases.Remove(canvas);

    protected override void OnCreated()
    {
        foreach (var canvas in canvases) canvas.WorldCamera = globalCamera;
    }

    protected override void OnFirstRun()
    {
        // Runs once, so a canvas must be registered before this point to get the camera here.
        foreach (var canvas in _dynamicCanvases) canvas.SetCamera(globalCamera);
    }
}
