/*
 * Passes zoomSize to the camera lens when a collider with a Player enters the trigger, and its
 * reciprocal when one leaves. Other colliders are ignored, and the events fire even without a
 * lens.
 */
namespace Fenholt.Effects;

/// <summary>Zooms the camera while the player is in the fog.</summary>
public sealed class FogZone : Component
{
    public readonly SceneEvent onPlayerEnter = [];
    public readonly SceneEvent onPlayerExit = [];
    public float zoomSize = 1.2f;
    public float zoomTime = 1;
    public Ease zoomEase = Ease.InOutSine;

    float _dfltDistance;
    ChangeLens? _cameraLens;

    [Inject(Optional = true)]
    void Construct(ChangeLens? cameraLens) => _cameraLens = cameraLens;

    /// <summary>
    /// With 1.2 this is about 0.83, and the two multiply to 1. Later changes of zoomSize do not
    /// reach it.
    /// </summary>
    protected override void OnCreated() => _dfltDistance = 1 / zoomSize;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Get<Player>() is null) return;
        _cameraLens?.ChangeLensSize(zoomSize, zoomTime, zoomEase);
        onPlayerEnter.Invoke();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Get<Player>() is null) return;
        if (_cameraLens.Alive()) _cameraLens.ChangeLensSize(_dfltDistance, zoomTime, zoomEase);
        onPlayerExit.Invoke();
    }
}
