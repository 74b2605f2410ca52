namespace Fenholt.Engine;

/// <summary>
/// Sounds at the place of its object: one main clip, and any number of one-shots mixed over it.
/// Sound knows no pause of the game; switching the source or its object off silences it.
/// </summary>
public sealed class AudioSource : Component
{
    readonly List<Voice> _voices = [];
    AudioClip? _clip;
    Voice? _main;

    /// <summary>A new clip silences the old one and waits for <see cref="Play"/>.</summary>
    public AudioClip? Clip
    {
        get => _clip;
        set
        {
            if (_clip == value) return;
            _clip = value;
            _main?.Stop();
        }
    }

    public float Volume { get; set; } = 1;

    /// <summary>Heard at once in the main clip; one-shots keep the pitch they started with.</summary>
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }
    public bool Mute { get; set; }

    /// <summary>Whose volume it follows, see <see cref="AudioMixer.SetVolume"/>.</summary>
    public string? Group { get; set; }

    /// <summary>Equally loud wherever the listener is, as music and the interface are.</summary>
    public bool Everywhere { get; set; }

    /// <summary>Up to here the sound keeps its full volume.</summary>
    public float MinDistance { get; set; } = 4;

    /// <summary>From here on it cannot be heard.</summary>
    public float MaxDistance { get; set; } = 35;

    /// <summary>When more sounds at once than can be told apart, the lower numbers stay.</summary>
    public int Priority { get; set; } = 128;

    public bool PlayWhenEnabled { get; set; }

    /// <summary>Music may begin while its scene is still being created, before anything is enabled.</summary>
    bool CanPlay => Enabled && !IsDestroyed && Object.ActiveInHierarchy;

    /// <summary>The main clip or a one-shot sounds; a paused source does not play.</summary>
    public bool IsPlaying => _voices.Exists(static voice => voice.IsPlaying);

    /// <summary>Goes on after a pause, else starts from the beginning.</summary>
    public void Play()
    {
        if (_clip is null || !CanPlay) return;
        if (_main is { IsPaused: true, IsOver: false })
        {
            Resume();
            return;
        }
        _main?.Stop();
        _main = Start(_clip, isMain: true, volume: 1);
    }

    public void PlayOneShot(AudioClip? clip, float volume = 1)
    {
        if (clip is not null && CanPlay) Start(clip, isMain: false, volume);
    }

    public void Pause()
    {
        foreach (var voice in _voices)
            if (voice.IsPlaying)
                voice.IsPaused = true;
    }

    public void Resume()
    {
        foreach (var voice in _voices) voice.IsPaused = false;
    }

    public void Stop()
    {
        foreach (var voice in _voices) voice.Stop();
    }

    internal override void JoinSystem(World world)
    {
        // Made in time, so that a first sound in the middle of a fight costs nothing.
        if (_voices.Count == 0) _voices.Add(new Voice(this));
        if (PlayWhenEnabled && !IsPlaying) Play();
    }

    internal override void LeaveSystem(World world) => Stop();

    Voice Start(AudioClip clip, bool isMain, float volume)
    {
        var voice = _voices.Find(static voice => !voice.IsListed);
        if (voice is null) _voices.Add(voice = new Voice(this));
        if (voice == _main) _main = null;
        World.Audio.Start(voice, clip, isMain, volume);
        return voice;
    }
}
