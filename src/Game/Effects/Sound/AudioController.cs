namespace Fenholt.Effects;

/// <summary>Fades one long sound or piece of music in and out. A new fade completes the running one first.</summary>
public sealed class AudioController : Component
{
    public AudioPool? _soundPool;

    float _defaultVolume;
    Tween? _tween;

    public AudioSource AudioSource { get; private set; } = null!;

    protected override void OnCreated()
    {
        AudioSource = Require<AudioSource>();
        _defaultVolume = AudioSource.Volume;
    }

    public void Mute(float time) => Fade(0, time).Unscaled().OnComplete(Pause);
    public void RestartSound(float time) => Fade(_defaultVolume, time).Unscaled().OnStart(Continue);

    /// <summary>Like <see cref="RestartSound"/>, but the fade stops while the game is paused.</summary>
    public void ResumeSound(float time) => Fade(_defaultVolume, time).OnStart(Continue);

    public bool IsFading => _tween is { IsOver: false };

    /// <summary>Stops a running fade at its current volume.</summary>
    public void StopFade() => _tween?.Kill();

    public void Pause() => AudioSource.Pause();
    public void Continue() => AudioSource.Play();
    public void Restart() => AudioSource.Play();

    public void ChangeAudioClip(AudioClip? clip) => AudioSource.Clip = clip;

    public void SetRandomSound()
    {
        if (_soundPool is not null) ChangeAudioClip(_soundPool.RandomClip);
    }

    Tween Fade(float volume, float time)
    {
        _tween?.Complete();
        return _tween = World.Tweens.To(this, () => AudioSource.Volume, value => AudioSource.Volume = value, volume, time);
    }
}
