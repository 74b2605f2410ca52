namespace Fenholt.Effects;

/// <summary>A clip as it is meant to sound.</summary>
public sealed record Sound(AudioClip Clip, float Volume = 1, float Pitch = 1);

/// <summary>The sounds of one occasion, such as a click.</summary>
public class SoundProvider(params IEnumerable<Sound> clips)
{
    readonly Sound[] _clips = [.. clips];
    int _last = -1;

    public IReadOnlyList<Sound> Clips => _clips;

    /// <summary>Never the same twice in a row, where there are several.</summary>
    public virtual Sound? GetAudioClipWithVolume()
    {
        if (_clips.Length < 2) return _clips.FirstOrDefault();
        var next = Random.Shared.Next(_last < 0 ? _clips.Length : _clips.Length - 1);
        if (_last >= 0 && next >= _last) next++;
        return _clips[_last = next];
    }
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
