namespace Fenholt.Effects;

public enum AmbienceClip { CryptSweep, Daytime, Nighttime, ReturningHome, AcornTheme }

/// <summary>Plays the one ambience of whatever scene is open; it outlives them all.</summary>
public sealed class AmbientMusicSys : Component
{
    public AudioSource _musicSource = null!;

    /// <summary>Plays from the program's start until a scene wants something else.</summary>
    public AmbienceClip? defAmbience;

    /// <summary>Of several for one type, the first.</summary>
    public List<AmbiencaClip> ambienceClips = [];
    public List<AmbienceMusicByScene> ambienceByScenes = [];
    public string sceneIDToDeactivateMusic = "";

    float _defaultVolume;

    [Inject]
    public void Construct(SceneLoaderService sceneLoader) => sceneLoader.OnSceneWithNameLoaded += SceneLoaded;

    public void PlayClipLooped(AmbienceClip clipId)
    {
        (_musicSource.Clip, _musicSource.Loop) = (Find(clipId), true);
        Resume();
    }

    public void PlaySingleClipWithDelay(AmbienceClip clipId, float duration)
    {
        (_musicSource.Clip, _musicSource.Loop) = (Find(clipId), false);
        Resume();
    }

    public void StopAmbience()
    {
        if (_musicSource.IsPlaying) _musicSource.Stop();
    }

    public void Resume()
    {
        if (!_musicSource.IsPlaying) _musicSource.Play();
    }

    /// <summary>Until the next scene.</summary>
    public void ChangeVolume(float amount) => _musicSource.Volume = amount;

    protected override void OnCreated()
    {
        if (defAmbience is { } first) PlayClipLooped(first);
        _defaultVolume = _musicSource.Volume;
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
        _musicSource.Volume = _defaultVolume;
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

/// <param name="clips">One of them is drawn each time.</param>
public sealed record AmbienceMusicByScene(string sceneID, params IReadOnlyList<AmbienceClip> clips);

public sealed class AmbientMusicSysInstaller : Installer
{
    public required AmbientMusicSys ambienceMusicSys;

    public override void InstallBindings() => Bindings.Bind(ambienceMusicSys).Eagerly();
}
