namespace Fenholt.Effects;

public enum AmbienceClip { CryptSweep, Daytime, Nighttime, ReturningHome, AcornTheme, Battle, BloodMoon, Victory, Defeat }

/// <summary>Plays the music of the game in all scenes. It has a single source, so that two pieces never play at once.</summary>
public sealed class AmbientMusicSys : Component
{
    const float FadeTime = 2;

    /// <summary>The short fade-out before a piece that has to start at once.</summary>
    const float QuickFade = 0.35f;

    public required AudioSource _musicSource;

    /// <summary>Controls the same source.</summary>
    public required AudioController fader;

    /// <summary>Plays from the start of the program until a scene requests other music.</summary>
    public AmbienceClip? defAmbience;

    /// <summary>If several have the same type, the first one is used.</summary>
    public List<AmbiencaClip> ambienceClips = [];
    public List<AmbienceMusicByScene> ambienceByScenes = [];
    public string sceneIDToDeactivateMusic = "";

    float _defaultVolume, _volume;
    Routine? _change;

    [Inject]
    public void Construct(SceneLoaderService sceneLoader) => sceneLoader.OnSceneWithNameLoaded += SceneLoaded;

    /// <summary>Starts as soon as the current piece has faded out quickly, like <see cref="PlaySingleClipWithDelay"/>.</summary>
    public void PlayClipLooped(AmbienceClip clipId) => Play(clipId, loops: true);
    public void PlaySingleClipWithDelay(AmbienceClip clipId, float duration) => Play(clipId, loops: false);

    /// <summary>Fades out the current piece slowly first.</summary>
    public void ChangeTo(AmbienceClip clipId)
    {
        _change?.Stop();
        _change = StartRoutine(Change(clipId));
    }

    public float LengthOf(AmbienceClip clipId) => Find(clipId)?.Length ?? 0;

    public void StopAmbience()
    {
        _change?.Stop();
        if (_musicSource.IsPlaying) _musicSource.Stop();
    }

    public void Resume()
    {
        if (!_musicSource.IsPlaying) _musicSource.Play();
    }

    /// <summary>Applies until the next piece.</summary>
    public void ChangeVolume(float amount) => _musicSource.Volume = _volume = amount;

    protected override void OnCreated()
    {
        _defaultVolume = _musicSource.Volume;
        if (defAmbience is { } first) PlayClipLooped(first);
    }

    void Play(AmbienceClip clipId, bool loops)
    {
        _change?.Stop();
        _volume = _defaultVolume;
        _change = StartRoutine(Begin(Find(clipId), loops));
    }

    IEnumerator<Wait> Begin(AudioClip? clip, bool loops)
    {
        if (_musicSource.IsPlaying && _musicSource.Clip != clip)
        {
            fader.StopFade();
            fader.Mute(QuickFade);
            yield return Wait.Until(() => !_musicSource.IsPlaying);
        }
        fader.StopFade();
        (_musicSource.Clip, _musicSource.Loop, _musicSource.Volume) = (clip, loops, _volume);
        Resume();
    }

    IEnumerator<Wait> Change(AmbienceClip clipId)
    {
        if (_musicSource.IsPlaying)
        {
            fader.Mute(FadeTime);
            yield return Wait.Until(() => !_musicSource.IsPlaying);
        }
        (_musicSource.Volume, _musicSource.Loop) = (0, true);
        fader.ChangeAudioClip(Find(clipId));
        fader.RestartSound(FadeTime);
    }

    void SceneLoaded(string sceneID)
    {
        if (sceneID == sceneIDToDeactivateMusic)
        {
            StopAmbience();
            return;
        }
        foreach (var entry in ambienceByScenes)
            if (entry.sceneID == sceneID)
                PlayClipLooped(World.Random.Pick(entry.clips));
        if (!fader.IsFading) _musicSource.Volume = _defaultVolume;
    }

    AudioClip? Find(AmbienceClip type)
    {
        if (ambienceClips.Find(entry => entry.clipID == type) is not { } entry)
            Log.Error($"Audio clip of type \"{type}\" is not added to ambientMusicSys");
        else if (entry.clip is null) Log.Error($"Audio clip for type \"{type}\" is null");
        else return entry.clip;
        return null;
    }
}

public sealed record AmbiencaClip(AmbienceClip clipID, AudioClip? clip);

/// <param name="clips">One of them is chosen at random each time.</param>
public sealed record AmbienceMusicByScene(string sceneID, params IReadOnlyList<AmbienceClip> clips);

public sealed class AmbientMusicSysInstaller(AmbientMusicSys ambienceMusicSys) : Installer<AmbientMusicSys>(ambienceMusicSys, isEager: true);
