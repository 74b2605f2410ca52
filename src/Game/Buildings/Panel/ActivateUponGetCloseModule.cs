/*
 * Compares the horizontal distance between the panel and a visitor on each frame, and raises an
 * event only when the answer changes. The last answer is kept in activated, which starts as false,
 * so a visitor who is far away at first causes no event. Until Init has supplied a living
 * transform, the check does nothing.
 */
namespace Fenholt.Buildings;

/// <summary>Reports when the hero comes near its object and when he leaves. Without a hero it uses the camera.</summary>
public sealed class ActivateUponGetCloseModule : Component
{
    public readonly SceneEvent onActivate = [];
    public readonly SceneEvent onDeactivate = [];

    public float distanceToCameraToShow;

    /// <summary>Whether another component calls Init.</summary>
    public bool initFromOutside;

    Transform? _panelTransform;
    Camera? _camera;
    GameManager? _gameManager;

    public bool activated { get; private set; }

    bool IsInitialized => _panelTransform.Alive();

    [Inject(Optional = true)]
    void Construct(GameManager? gameManager) => _gameManager = gameManager;

    protected override void OnFirstRun()
    {
        if (!initFromOutside) Init(World.Drawing.Camera, Transform);
    }

    protected override void OnFrame() => performNeedToActivateChecks();

    public void Init(Camera? camera, Transform panelTransform) => (_camera, _panelTransform) = (camera, panelTransform);

    public void performNeedToActivateChecks()
    {
        if (!Enabled || !IsInitialized || Visitor is not { } visitor) return;
        // The limit itself is outside: with 5, a distance of 4.9 is near and 5 is not.
        var isNear = MathF.Abs(_panelTransform!.Position.X - visitor.Position.X) < distanceToCameraToShow;
        if (isNear == activated) return;
        // Stored before the event, so a listener that reads it or repeats the check sees the new
        // state.
        activated = isNear;
        (isNear ? onActivate : onDeactivate).Invoke();
    }

    /// <summary>
    /// Looked up anew for each check, so a camera that is gone is replaced by the current one.
    /// </summary>
    Component? Visitor => _gameManager?.Player.Alive() == true ? _gameManager.Player : _camera = _camera.Alive() ? _camera : World.Drawing.Camera;
}
