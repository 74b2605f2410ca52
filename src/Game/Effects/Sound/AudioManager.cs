namespace Fenholt.Effects;

/// <summary>
/// Plays the sounds of its object, if the player can hear them. It limits how many sounds of a kind play at once, so that a crowd
/// does not turn into noise.
/// </summary>
public class AudioManager : Component
{
    const int MAX_SOUNDS = 10;

    /// <summary>Plays each sound at a random pitch, so that no two blows sound the same.</summary>
    public bool changePitch = true;
    public Vector2 minMaxPitch = new(0.8f, 1.2f);

    /// <summary>Detaches its object before it plays a sound from a pool, because the parent is about to disappear.</summary>
    public bool playOutsideOfBuilding;

    readonly List<AudioClip> _currentClips = [];
    readonly List<Run> _runs = [];
    AudioSource? _audioSource;
    SoundGlobalSettings? _soundUtilities;
    UserDataAccessService? _dataAccessor;
    Tween? _tween;
    int _consecutiveClipIndex;

    public IReadOnlyList<AudioClip> currentClips => _currentClips;

    float SoundVolume => _dataAccessor is { initialized: true } ? _dataAccessor.getUserSettings().sound_volume : 0;

    [Inject(Optional = true)]
    public void Construct(SoundGlobalSettings? soundUtilities, UserDataAccessService? dataAccessor)
    {
        _soundUtilities = soundUtilities;
        _dataAccessor = dataAccessor;
    }

    protected override void OnCreated() => _audioSource = Get<AudioSource>();

    public void PlayAudio(AudioClip? clip) => PlayAudio(clip, pitch: null, isLooped: null, playedCallback: null);

    /// <summary>The callback runs after the length of the clip, even if the clip is left out because too many sounds are playing.</summary>
    public void PlayAudio(AudioClip? clip, float? pitch, bool? isLooped, Action? playedCallback)
    {
        if (clip is null || !ListenerHears()) return;
        Play(clip, pitch, isLooped ?? false);
        if (playedCallback is not null) StartRoutine(ActionDelay.DelayAction(playedCallback, clip.Length));
    }

    public void PlayAudio(AudioPool? pool)
    {
        if (playOutsideOfBuilding)
        {
            Object.SetActive(true);
            DetachFromObject();
        }
        if (pool is not null && ListenerHears() && pool.NextClip is { } clip && Play(clip)) _ = pool.RandomClip;
    }

    public void PlayAudio(AudioClip? clip, float delay)
    {
        if (clip is not null && ListenerHears()) StartRoutine(ActionDelay.DelayAction(() => Play(clip), delay));
    }

    /// <summary>Changes the pitch so that the clip has the given length.</summary>
    public void PlayAudioFixedTime(AudioClip? clip, float playTime)
    {
        if (clip is not null && ListenerHears()) Play(clip, clip.Length / playTime);
    }

    public void PlayAudioIndependatly(AudioClip? clip)
    {
        if (clip is null || !ListenerHears()) return;
        DetachFromObject();
        Play(clip);
    }

    public void PlayAudioIndependatly(AudioPool? pool)
    {
        if (pool is not null && ListenerHears()) PlayAudioIndependatly(pool.RandomClip);
    }

    /// <summary>Plays the clips of the pool in order, then starts again.</summary>
    public void PlayAudioSuccessively(AudioPool? pool)
    {
        if (pool is null || !ListenerHears()) return;
        pool.ClearNulls();
        if (pool.ClipCount == 0) return;
        if (_consecutiveClipIndex >= pool.ClipCount) _consecutiveClipIndex = 0;
        var clip = pool.Clip(_consecutiveClipIndex);
        _consecutiveClipIndex = (_consecutiveClipIndex + 1) % pool.ClipCount;
        PlayAudioIndependatly(clip);
    }

    public void StopCurrentSmoothly(float fadingTime)
    {
        if (_audioSource is not { } source) return;
        _tween?.Complete();
        var volume = source.Volume;
        _tween = World.Tweens.To(this, () => source.Volume, value => source.Volume = value, 0, fadingTime).Unscaled().OnComplete(() =>
        {
            source.Stop();
            source.Volume = volume;
        });
    }

    public void StopCurrent() => _audioSource?.Stop();

    public void DetachFromObject() => Transform.Parent = null;

    /// <summary>Whether the player is near enough to hear it.</summary>
    public bool ListenerHears() =>
        _audioSource.Alive() && World.Audio.Listener is { } listener &&
        (_audioSource.Everywhere || _audioSource.MaxDistance > Vector3.Distance(listener.Position, Position));

    /// <returns>False if too many sounds are playing already.</returns>
    bool Play(AudioClip clip, float? pitch = null, bool isLooped = false)
    {
        if (_audioSource is not { } source || SoundVolume <= AudioMixer.Silence) return false;
        _tween?.Complete();
        var alike = CountAlike(clip, source.MaxDistance);
        if (alike > MAX_SOUNDS || _currentClips.Count > MAX_SOUNDS) return false;

        // Does not use the world's random numbers: whether a sound is played must not change the fight.
        if (pitch is not null || changePitch) source.Pitch = pitch ?? float.Lerp(minMaxPitch.X, minMaxPitch.Y, Random.Shared.NextSingle());
        source.Loop = isLooped;
        if (isLooped)
        {
            source.Clip = clip;
            source.Play();
        }
        // Each of several similar sounds is quieter, so that a crowd does not get too loud.
        else source.PlayOneShot(clip, 1 / MathF.Sqrt(1 + alike));
        Register(clip);
        return true;
    }

    /// <summary>How many instances of this sound are playing nearby.</summary>
    int CountAlike(AudioClip clip, float maxDistance)
    {
        var alike = 0;
        if (_soundUtilities is { } running)
            for (var i = 0; i < running.AudioClips.Count; i++)
                if (running.AudioClips[i] == clip && Vector3.Distance(running.Vector3s[i], Position) < maxDistance)
                    alike++;
        return alike;
    }

    void Register(AudioClip clip)
    {
        var run = _runs.Find(static run => run.IsOver);
        if (run is null) _runs.Add(run = new Run(this));
        run.Begin(clip);
    }

    /// <summary>Counts a playing clip until it ends, even if the manager is destroyed first. It is reused for later clips.</summary>
    sealed class Run(AudioManager manager)
    {
        DelayedCall? _end;
        AudioClip _clip = null!;
        Vector3 _position;

        public bool IsOver => _end is { IsOver: true };

        public void Begin(AudioClip clip)
        {
            (_clip, _position) = (clip, manager.Position);
            manager._currentClips.Add(clip);
            manager._soundUtilities?.AddToDictionary(clip, _position);
            if (_end is null) _end = manager.World.Routines.Delay(clip.Length, End);
            else _end.Restart(clip.Length);
        }

        void End()
        {
            manager._currentClips.Remove(_clip);
            manager._soundUtilities?.RemoveFromDictionary(_clip, _position);
        }
    }
}

/// <summary>Marks the sounds of a tower.</summary>
public class AudioManagerTower : AudioManager;

/// <summary>Marks the sounds of a flamethrower.</summary>
public class AudioManagerPyro : AudioManager;
