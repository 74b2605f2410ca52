/*
 * Sets noise on the camera that is live when the shake starts, and follows a strength curve until
 * the time is over. ShakerWrapper stores the settings of one shake and passes them to the scene's
 * CameraShake, if there is one.
 */
namespace Fenholt.Effects;

/// <summary>Shakes the live camera.</summary>
public sealed class CameraShake : Component
{
    CameraBrain _brain = null!;

    protected override void OnCreated() => _brain = Require<CameraBrain>();

    /// <param name="curve">The strength over the time from 0 to 1.</param>
    public void ShakeCamera(Curve curve, float time, NoiseSettings noise)
    {
        if (Enabled) StartRoutine(Shake(curve, time, noise));
    }

    IEnumerator<Wait> Shake(Curve curve, float time, NoiseSettings noise)
    {
        if (_brain.Live is not { } camera) yield break;
        camera.Noise = noise;
        camera.FrequencyGain = 1;
        // The curve is read at the share of time passed: with 0.3 seconds and a line from 1 to 0,
        // the strength after 0.15 seconds is 0.5.
        for (var passed = 0f; passed <= time && camera.Alive(); passed += World.Time.Delta)
        {
            camera.AmplitudeGain = curve.At(passed / time);
            yield return Wait.NextFrame;
        }
        // Frames rarely hit the end of the curve exactly, so the rest of the strength is removed
        // here.
        camera.AmplitudeGain = 0;
    }
}

/// <summary>A shake that an event can start.</summary>
public sealed class ShakerWrapper : Component
{
    public Curve amplitudeCurve = Curve.Line(1, 0);
    public NoiseSettings noise = new(new Vector3(0.2f, 0.2f, 0), 12);
    public float time = 0.3f;

    CameraShake? _shake;

    protected override void OnCreated() => _shake = Object.Scene!.Find<CameraShake>();

    public void StartShake() => _shake?.ShakeCamera(amplitudeCurve, time, noise);
}
