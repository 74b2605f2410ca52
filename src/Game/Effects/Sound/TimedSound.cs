/*
 * Follows the phases of the day and sounds only in its own half, night or day. Each phase change,
 * and each enabling, compares the wanted state with the current one and acts only on a difference.
 * Without calls it fades a loop; with calls the frame update counts down to single shots beside
 * the listener.
 */
namespace Fenholt.Effects;

/// <summary>A sound of the day or the night: a loop that fades in and out, or calls from somewhere near the player.</summary>
public sealed class TimedSound : Component
{
    const float CallDistance = 22;

    public bool atNight;
    public float fadeTime = 5;

    public AudioPool? calls;
    public Vector2 callPause = new(25, 80);

    AudioSource _source = null!;
    DayNightCycle _dayCycle = null!;
    Tween? _fade;
    float _volume;
    float _callIn;
    bool _sounds;

    [Inject]
    void Construct(DayNightCycle dayCycle) => _dayCycle = dayCycle;

    protected override void OnCreated()
    {
        _source = Require<AudioSource>();
        _volume = _source.Volume;
        // A loop starts silent so that its first fade rises from 0; calls keep the source's
        // volume.
        if (calls is null) _source.Volume = 0;
    }

    protected override void OnEnabled()
    {
        DayNightCycle.OnPhaseChanged += Follow;
        Follow();
    }

    protected override void OnDisabled()
    {
        DayNightCycle.OnPhaseChanged -= Follow;
        // Makes the next enabling count as a change, so the sound starts again.
        _sounds = false;
    }

    protected override void OnFrame()
    {
        if (!_sounds || calls is null || (_callIn -= World.Time.Delta) > 0) return;
        // Drawn before the listener check, so a missing listener skips this call instead of
        // retrying every frame.
        _callIn = NextPause();
        if (World.Audio.Listener is not { } listener) return;
        Position = listener.Position + new Vector3(World.Random.Chance(0.5f) ? CallDistance : -CallDistance, 3, 0);
        _source.PlayOneShot(calls.RandomClip);
    }

    void Follow()
    {
        var isNight = _dayCycle.IsDark;
        if (_dayCycle.CurrentPhase == DayPhase.Default || _sounds == (isNight == atNight)) return;
        _sounds = !_sounds;
        _callIn = NextPause();
        if (calls is null) Fade(_sounds);
    }

    void Fade(bool isIn)
    {
        _fade?.Kill();
        _fade = World.Tweens.To(this, () => _source.Volume, volume => _source.Volume = volume, isIn ? _volume : 0, fadeTime).Unscaled();
        if (isIn) _source.Play();
        else _fade.OnComplete(_source.Pause);
    }

    float NextPause() => World.Random.Range(callPause.X, callPause.Y);
}
