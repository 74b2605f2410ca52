namespace Fenholt.Effects;

/// <summary>
/// Plays sounds without a position in the world: the interface, rewards, the tutorial. Each sound has its own source, which is
/// removed when the sound has ended.
/// </summary>
public sealed class SoundsPlayer : Component
{
    public required AudioSourceFactory _audioSourceFactory;

    /// <param name="soundProvider">Null: no sound.</param>
    public void PlayOneTime(SoundProvider? soundProvider, Action? onSoundPlayedCallback = null)
    {
        if (soundProvider is not null) StartRoutine(OneTime(soundProvider, onSoundPlayedCallback, mixer: null));
    }

    public void PlayOneTimeWithCustomMixer(SoundProvider soundProvider, string mixer, Action? onSoundPlayedCallback = null) =>
        StartRoutine(OneTime(soundProvider, onSoundPlayedCallback, mixer));

    public void PlayAudioClip(AudioClip clip)
    {
        var source = Create(loops: false);
        source.PlayOneShot(clip);
        StartRoutine(ActionDelay.DelayAction(() => Remove(source), clip.Length));
    }

    /// <summary>Plays until the condition is false. It either loops the first sound or changes to another one each time.</summary>
    public void PlayLoopedWhileConditionTrue(SoundProvider clipProvider, Func<bool> soundPlayingCondition, bool getNewClipEveryCycle) =>
        StartRoutine(Looped(clipProvider, soundPlayingCondition, getNewClipEveryCycle));

    /// <summary>For routines that wait for the end of the sound.</summary>
    public IEnumerator<Wait> OneTimePlayingProcess(SoundProvider soundProvider) => OneTime(soundProvider, onPlayed: null, mixer: null);

    IEnumerator<Wait> OneTime(SoundProvider provider, Action? onPlayed, string? mixer)
    {
        if (provider.GetAudioClipWithVolume() is not { } sound) yield break;
        var source = Create(loops: false);
        source.Group = mixer ?? source.Group;
        Start(source, sound);
        yield return Wait.Seconds(sound.Clip.Length);
        try { onPlayed?.Invoke(); }
        finally { Remove(source); }
    }

    IEnumerator<Wait> Looped(SoundProvider provider, Func<bool> goesOn, bool changes)
    {
        if (provider.GetAudioClipWithVolume() is not { } sound) yield break;
        var source = Create(loops: true);
        Start(source, sound);
        var left = sound.Clip.Length;
        while (goesOn())
        {
            yield return Wait.EndOfFrame;
            left -= World.Time.Delta;
            if (left > 0) continue;
            if (changes && provider.GetAudioClipWithVolume() is { } next) Start(source, sound = next);
            left = sound.Clip.Length;
        }
        Remove(source);
    }

    AudioSource Create(bool loops)
    {
        var source = _audioSourceFactory.Create();
        source.Loop = loops;
        return source;
    }

    static void Start(AudioSource source, Sound sound)
    {
        source.Stop();
        (source.Volume, source.Clip, source.Pitch) = (sound.Volume, sound.Clip, sound.Pitch);
        source.Play();
    }

    static void Remove(AudioSource source)
    {
        source.Stop();
        source.Destroy();
    }
}
