namespace Fenholt.Effects;

/// <summary>A clip as it is meant to sound.</summary>
public sealed record Sound(AudioClip Clip, float Volume = 1, float Pitch = 1);

/// <summary>The sounds of one occasion, such as a click.</summary>
public class SoundProvider(params IEnumerable<Sound> clips)
{
    readonly Sound[] _clips = [.. clips];

    public IReadOnlyList<Sound> Clips => _clips;

    public virtual Sound? GetAudioClipWithVolume() => _clips.Length == 0 ? null : _clips[Random.Shared.Next(_clips.Length)];
    public virtual Sound? GetAudioClipWithVolume(int id) => _clips[id];
}

public static class SoundProviding
{
    /// <summary>One of the occasion's sounds, over whatever the source plays already.</summary>
    public static void PlayOneShot(this AudioSource source, SoundProvider? sounds)
    {
        if (sounds?.GetAudioClipWithVolume() is { } sound) source.PlayOneShot(sound.Clip, sound.Volume);
    }
}
