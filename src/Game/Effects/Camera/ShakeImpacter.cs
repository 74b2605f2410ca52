/*
 * Each activation restarts a timer, and the object deactivates itself when the time is over or
 * when the hero touches its trigger, whichever comes first. Only the touch shakes the camera.
 */
namespace Fenholt.Effects;

/// <summary>Waits for a moment at an explosion, and shakes the camera if the hero is there.</summary>
public sealed class ShakeImpacter : Component
{
    public Curve noiseCurve = Curve.Line(1, 0);
    public NoiseSettings noise = new(new Vector3(0.4f, 0.4f, 0), 12);
    public float time = 0.5f;
    public float disableTime = 0.3f;

    readonly Timer _disableTimer = new();

    protected override void OnEnabled() => _disableTimer.Restart();

    protected override void OnFrame()
    {
        _disableTimer.Evaluate(World.Time.Delta);
        if (_disableTimer.ElapsedTime >= disableTime) Object.SetActive(false);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        // Other colliders are ignored and do not end the waiting.
        if (other.Get<Player>() is null) return;
        _disableTimer.Stop();
        Object.Scene!.Find<CameraShake>()?.ShakeCamera(noiseCurve, time, noise);
        Object.SetActive(false);
    }
}
