namespace Fenholt.Effects;

/// <summary>A clip with its volume and pitch.</summary>
public sealed record Sound(AudioClip Clip, float Volume = 1, float Pitch = 1);

/// <summary>The sounds for one occasion, such as a click.</summary>
public class SoundProvider(params IEnumerable<Sound> clips)
{
    readonly Sound[] _clips = [.. clips];
    int _last = -1;

    public IReadOnlyList<Sound> Clips => _clips;

    /// <summary>If there are several, never returns the same one twice in a row.</summary>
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
    /// <summary>Plays one of the sounds in addition to what the source is already playing.</summary>
    public static void PlayOneShot(this AudioSource source, SoundProvider? sounds)
    {
        if (sounds?.GetAudioClipWithVolume() is { } sound) source.PlayOneShot(sound.Clip, sound.Volume);
    }
}
