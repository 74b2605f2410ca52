/*
 * Animates the scale and position of objects and sets off shakes. The components that react to
 * being enabled start afresh on every activation; the scaler and the pulsing row also end their
 * animation in OnDisabled, so that the next activation does not run beside the old one. The others
 * run once at the start or when called.
 */
namespace Fenholt.Practice;

/// <summary>Grows to a random size whenever it is activated.</summary>
public sealed class OnActivateScaler : Component
{
    public readonly SceneEvent _scaled = [];

    public Vector3 _minScale = Vector3.One;
    public Vector3 _maxScale = new(1.5f);
    public float _scalingDuration = 1.5f;

    public event Action? Scaled;

    protected override void OnEnabled()
    {
        Transform.LocalScale = Vector3.Zero;
        // Each axis is drawn separately, so the proportions vary: the defaults could give 1.1, 1.4
        // and 1.2.
        var target = new Vector3(Draw(_minScale.X, _maxScale.X), Draw(_minScale.Y, _maxScale.Y), Draw(_minScale.Z, _maxScale.Z));
        Transform.ScaleTo(target, _scalingDuration).OnComplete(() =>
        {
            _scaled.Invoke();
            Scaled?.Invoke();
        });
    }

    protected override void OnDisabled() => Transform.CompleteTweens();

    float Draw(float from, float to) => World.Random.Range(from, to);
}

/// <summary>Lets a row of objects pulse one after another, like a wave.</summary>
public sealed class TransformPulsing : Component
{
    const float Rest = 0.3f;

    public Transform[] _objectsToPulse = [];
    public float _onePunchDuration = 0.3f;

    Routine? _pulsing;

    protected override void OnEnabled() => _pulsing = StartRoutine(Pulse());
    protected override void OnDisabled() => _pulsing?.Stop();

    IEnumerator<Wait> Pulse()
    {
        while (true)
        {
            foreach (var thing in _objectsToPulse)
            {
                thing.PunchScale(new(0.1f), _onePunchDuration, vibrato: 5, elasticity: 5);
                // Three objects at 0.3 seconds start 0.1 apart, so their punches overlap and a
                // wave lasts 0.3 seconds before the rest.
                yield return Wait.Seconds(_onePunchDuration / _objectsToPulse.Length);
            }
            // This is also the only wait when the array is empty; without it the endless loop
            // would then never yield.
            yield return Wait.Seconds(Rest);
        }
    }
}

/// <summary>Moves an interface element up and down.</summary>
public sealed class DoMoveUpDown : Component
{
    public Ease _ease = Ease.Linear;
    public float _duration = 3;
    public float _distance = 17;
    public bool _loop = true;

    protected override void OnFirstRun() => RectMove.DOMoveUpDown(Require<UIRect>(), _duration, _distance, _loop, _ease);
}

/// <summary>Squashes an object, which then springs back.</summary>
public sealed class Shrink : Component
{
    public Ease ease = Ease.Linear;
    public float punchScale = -0.3f;
    public float duration = 0.5f;
    public float vibrato = 6;
    public float elasticity = 1;

    Tween? _currentTween;

    public void StartShrink()
    {
        // Finishes a punch that is still running, so that the new one starts from its end state
        // and not from a half-squashed scale.
        _currentTween?.Complete();
        // The cast drops the fraction of vibrato: 6.9 becomes 6.
        _currentTween = Transform.PunchScale(new(punchScale), duration, (int)vibrato, elasticity, addsUp: true).Eased(ease);
    }
}

/// <summary>Stretches an object vertically like rubber.</summary>
public sealed class ResizeY : Component
{
    public void SetSize(float ySize, float time) => Transform.ScaleYTo(ySize, time).Eased(Ease.OutElastic);
}

/// <summary>Shakes several objects, also whenever it is enabled.</summary>
public sealed class ShakersShaker : Component
{
    public List<Shake> _shakers = [];

    protected override void OnEnabled() => StartShake();

    public void StartShake()
    {
        foreach (var shaker in _shakers) shaker.StartShake();
    }
}
