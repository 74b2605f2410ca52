namespace Fenholt.Units;

/// <summary>Shakes the camera when the hero drives the stake in.</summary>
public sealed class PlayerHitWithStickAnimationEvent : Component
{
    public Curve _noiseCurve = Curve.Line(1, 0);
    public float _time = 0.35f;
    public NoiseSettings _noise = new(new Vector3(0.25f, 0.35f, 0), 14);

    public void ShakeCameraOnVampireHit() => Object.Scene!.Find<CameraShake>()?.ShakeCamera(_noiseCurve, _time, _noise);
}
