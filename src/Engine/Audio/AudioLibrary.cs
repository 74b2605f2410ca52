using System.Collections.Concurrent;

namespace Fenholt.Engine;

/// <summary>
/// All sounds of a folder by name: "blow/wood-1" is the file blow/wood-1.ogg. Files are looked up on first use, because a
/// bundle may still add them.
/// </summary>
public sealed class AudioLibrary
{
    const string Ending = ".ogg";

    readonly ConcurrentDictionary<string, AudioClip> _clips = new();

    public AudioLibrary(string folder)
    {
        Files = new ContentFiles(folder);
        Files.Changed += Forget;
    }

    public ContentFiles Files { get; }

    public AudioClip Clip(string name) => _clips.GetOrAdd(name, key => new AudioClip(key, () => Files.Read(key + Ending)));

    /// <summary>The numbered takes of one sound that exist now: "blow/wood-1", "blow/wood-2" and so on.</summary>
    public IEnumerable<AudioClip> Takes(string name)
    {
        if (Files.Has(name + Ending)) yield return Clip(name);
        for (var take = 1; Files.Has($"{name}-{take}{Ending}"); take++) yield return Clip($"{name}-{take}");
    }

    /// <summary>
    /// Decodes all sounds in these folders, and opens the others that were asked for, so that the first use of a sound does
    /// not delay a frame.
    /// </summary>
    public Task Load(params IReadOnlyList<string> folders) => Task.Run(() =>
    {
        var loading = folders.SelectMany(folder => Files.Names(folder, Ending)).Select(name => Clip(name).Load()).ToArray();
        foreach (var clip in _clips.Values) clip.Open();
        return Task.WhenAll(loading);
    });

    /// <summary>Frees the samples of music and other long sounds.</summary>
    public void ForgetTunes()
    {
        foreach (var clip in _clips.Values) clip.ForgetIfLong();
    }

    void Forget(ContentBundle changed)
    {
        foreach (var clip in _clips.Values)
            if (Files.IsIn(changed, clip.Name + Ending))
                clip.Forget();
    }
}
