namespace Fenholt.Buildings;

/// <summary>Tells when the camera comes near something along the strip, and when it leaves.</summary>
public sealed class ActivateUponGetCloseModule : Component
{
    public readonly SceneEvent onActivate = [];
    public readonly SceneEvent onDeactivate = [];

    public float distanceToCameraToShow;

    /// <summary>Its owner says when it begins.</summary>
    public bool initFromOutside;

    Transform? _panelTransform;
    Camera? _camera;

    public bool activated { get; private set; }

    bool IsInitialized => _panelTransform.Alive();

    protected override void OnFirstRun()
    {
        if (!initFromOutside) Init(World.Drawing.Camera, Transform);
    }

    protected override void OnFrame() => performNeedToActivateChecks();

    public void Init(Camera? camera, Transform panelTransform) => (_camera, _panelTransform) = (camera, panelTransform);

    public void performNeedToActivateChecks()
    {
        if (!Enabled || !IsInitialized || (_camera = _camera.Alive() ? _camera : World.Drawing.Camera) is null) return;
        var isNear = MathF.Abs(_panelTransform!.Position.X - _camera.Position.X) < distanceToCameraToShow;
        if (isNear == activated) return;
        activated = isNear;
        (isNear ? onActivate : onDeactivate).Invoke();
    }
}
