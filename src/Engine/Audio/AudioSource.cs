namespace Fenholt.Engine;

/// <summary>
/// Plays sounds at the position of its object: one main clip and any number of one-shots. Sounds continue while the game
/// is paused, and stop when the source or its object is disabled.
/// </summary>
public sealed class AudioSource : Component
{
    readonly List<Voice> _voices = [];
    AudioClip? _clip;
    Voice? _main;

    /// <summary>Setting another clip stops the old one. The new one starts with <see cref="Play"/>.</summary>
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

    /// <summary>A change applies to the main clip at once. One-shots keep the pitch that they started with.</summary>
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }
    public bool Mute { get; set; }

    /// <summary>The group whose volume applies, see <see cref="AudioMixer.SetVolume"/>.</summary>
    public string? Group { get; set; }

    /// <summary>Equally loud at any distance, for music and the interface.</summary>
    public bool Everywhere { get; set; }

    /// <summary>Up to this distance the sound has its full volume.</summary>
    public float MinDistance { get; set; } = 4;

    /// <summary>From this distance on the sound is silent.</summary>
    public float MaxDistance { get; set; } = 35;

    /// <summary>If too many sounds play at once, those with lower numbers are kept.</summary>
    public int Priority { get; set; } = 128;

    public bool PlayWhenEnabled { get; set; }

    /// <summary>Music may start while its scene is still being created. <see cref="Component.IsActiveAndEnabled"/> is false then.</summary>
    bool CanPlay => Enabled && !IsDestroyed && Object.ActiveInHierarchy;

    /// <summary>Whether the main clip or a one-shot plays. False while they are paused.</summary>
    public bool IsPlaying => _voices.Exists(static voice => voice.IsPlaying);

    /// <summary>Continues after a pause, otherwise starts from the beginning.</summary>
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
        // Created early, so that the first sound of a fight does not delay a frame.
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
