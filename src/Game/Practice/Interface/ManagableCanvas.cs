/*
 * Announces its canvas to the injected manager while enabled and withdraws it when disabled.
 */
namespace Fenholt.Practice;

/// <summary>Registers the canvas on its object with the scene's manager.</summary>
public sealed class ManagableCanvas : Component
{
    public SortingLayer sortingLayer = SortingLayer.UI;

    CanvasesManager _manager = null!;

    public Canvas canvas { get; private set; } = null!;

    [Inject]
    void Construct(CanvasesManager manager) => _manager = manager;

    protected override void OnCreated() => canvas = Require<Canvas>();
    protected override void OnEnabled() => _manager.RegisterCanvas(this);
    protected override void OnDisabled() => _manager.UnregisterCanvas(this);

    /// <summary>
    /// Applies the layer together with the camera, so a change to sortingLayer has no effect on the
    /// canvas until the next call.
    /// </summary>
    public void SetCamera(Camera camera) => (canvas.WorldCamera, canvas.Layer) = (camera, sortingLayer);
}
