namespace Fenholt.Effects;

public enum AmbienceClip { CryptSweep, Daytime, Nighttime, ReturningHome, AcornTheme }

/// <summary>Plays the one ambience of whatever scene is open; it outlives them all.</summary>
public sealed class AmbientMusicSys : Component
{
    public AudioSource _musicSource = null!;

    /// <summary>Of several for one type, the first.</summary>
    public List<AmbiencaClip> ambienceClips = [];

    public void PlayClipLooped(AmbienceClip clipId)
    {
        (_musicSource.Clip, _musicSource.Loop) = (ambienceClips.Find(entry => entry.clipID == clipId)?.clip, true);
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

    public void ChangeVolume(float amount) => _musicSource.Volume = amount;
}

public sealed record AmbiencaClip(AmbienceClip clipID, AudioClip? clip);
