namespace Fenholt.Effects;

/// <summary>Shakes an object in place. A new shake starts from the resting position.</summary>
public sealed class Shake : Component
{
    public float shakeMagnifier = 0.15f;
    public float shakeDuration = 0.3f;
    public int vibrato = 20;

    /// <summary>Null: the component's own object.</summary>
    public SceneObject? objectToShake;

    Tween? _shakeTween;

    public void SetObjectToShake(SceneObject objToShake)
    {
        if (objToShake == objectToShake) return;
        _shakeTween?.Complete();
        (_shakeTween, objectToShake) = (null, objToShake);
    }

    public void StartShake()
    {
        if (_shakeTween is not null)
        {
            _shakeTween.Complete();
            _shakeTween.Restart();
        }
        else _shakeTween = (objectToShake ?? Object).Transform.ShakePosition(new(shakeMagnifier, shakeMagnifier, 0), shakeDuration, vibrato);
    }
}
