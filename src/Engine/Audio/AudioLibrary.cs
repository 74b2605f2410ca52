using System.Collections.Concurrent;

namespace Fenholt.Engine;

/// <summary>
/// All recorded sounds of a folder by name: "blow/wood-1" is the file blow/wood-1.ogg. A file is looked for when its sound
/// is first needed, since a bundle may bring it until then.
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

    /// <summary>The numbered takes of one sound: "blow/wood-1", "blow/wood-2" and so on; as many as there are at the moment.</summary>
    public IEnumerable<AudioClip> Takes(string name)
    {
        if (Files.Has(name + Ending)) yield return Clip(name);
        for (var take = 1; Files.Has($"{name}-{take}{Ending}"); take++) yield return Clip($"{name}-{take}");
    }

    /// <summary>
    /// Decodes what lies in these folders ahead, and opens what was asked for in the others, so that neither
    /// a first blow nor a new tune costs the game a frame.
    /// </summary>
    public Task Load(params IReadOnlyList<string> folders) => Task.Run(() =>
    {
        var loading = folders.SelectMany(folder => Files.Names(folder, Ending)).Select(name => Clip(name).Load()).ToArray();
        foreach (var clip in _clips.Values) clip.Open();
        return Task.WhenAll(loading);
    });

    /// <summary>Lets go of the tunes and long pieces that have been played.</summary>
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
