namespace Fenholt.Effects;

/// <summary>Fades one long sound or piece of music in and out. A new fade ends the running one first.</summary>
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

    /// <summary>As <see cref="RestartSound"/>, but stands still with the game.</summary>
    public void ResumeSound(float time) => Fade(_defaultVolume, time).OnStart(Continue);

    public bool IsFading => _tween is { IsOver: false };

    /// <summary>Leaves a running fade where it is.</summary>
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
