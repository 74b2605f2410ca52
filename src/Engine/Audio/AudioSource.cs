namespace Fenholt.Engine;

/// <summary>
/// Sounds at the place of its object: one main clip, and any number of one-shots mixed over it.
/// Sound knows no pause of the game; switching the source or its object off silences it.
/// </summary>
public sealed class AudioSource : Component
{
    readonly List<Voice> _oneShots = [];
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
            Silence(ref _main);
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

    /// <summary>The main clip or a one-shot sounds; a paused source does not play.</summary>
    public bool IsPlaying => _main is { IsPlaying: true } || _oneShots.Exists(static voice => voice.IsPlaying);

    /// <summary>Goes on after a pause, else starts from the beginning.</summary>
    public void Play()
    {
        if (_clip is null || !IsActiveAndEnabled) return;
        if (_main is { IsPaused: true })
        {
            Resume();
            return;
        }
        Silence(ref _main);
        _main = World.Audio.Start(this, _clip, isMain: true);
    }

    public void PlayOneShot(AudioClip? clip, float volume = 1)
    {
        if (clip is null || !IsActiveAndEnabled) return;
        _oneShots.RemoveAll(static voice => voice.IsOver);
        _oneShots.Add(World.Audio.Start(this, clip, isMain: false, volume));
    }

    public void Pause() => SetPaused(true);
    public void Resume() => SetPaused(false);

    public void Stop()
    {
        Silence(ref _main);
        foreach (var voice in _oneShots) voice.Stop();
        _oneShots.Clear();
    }

    internal override void JoinSystem(World world)
    {
        if (PlayWhenEnabled) Play();
    }

    internal override void LeaveSystem(World world) => Stop();

    void SetPaused(bool paused)
    {
        if (_main is not null) _main.IsPaused = paused;
        foreach (var voice in _oneShots) voice.IsPaused = paused;
    }

    static void Silence(ref Voice? voice)
    {
        voice?.Stop();
        voice = null;
    }
}
