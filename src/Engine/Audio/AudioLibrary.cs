using System.Collections.Concurrent;

namespace Fenholt.Engine;

/// <summary>All recorded sounds of a folder by name: "blow/wood-1" is the file blow/wood-1.ogg.</summary>
public sealed class AudioLibrary(string folder)
{
    readonly ConcurrentDictionary<string, AudioClip> _clips = new();

    public AudioClip Clip(string name) => _clips.GetOrAdd(name, key =>
    {
        var path = PathOf(key);
        return File.Exists(path) ? new AudioClip(key, path) : throw new FileNotFoundException($"There is no sound \"{key}\"", path);
    });

    /// <summary>The numbered takes of one sound: "blow/wood-1", "blow/wood-2" and so on.</summary>
    public IReadOnlyList<AudioClip> Takes(string name)
    {
        var takes = new List<AudioClip>();
        while (File.Exists(PathOf($"{name}-{takes.Count + 1}"))) takes.Add(Clip($"{name}-{takes.Count + 1}"));
        return takes.Count > 0 ? takes : [Clip(name)];
    }

    /// <summary>
    /// Decodes ahead what was asked for in these folders, and opens what lies in the others, so that neither
    /// a first blow nor a new tune costs the game a frame.
    /// </summary>
    public Task Load(params IEnumerable<string> folders) => Task.Run(() =>
    {
        var loading = new List<Task>();
        foreach (var clip in _clips.Values)
            if (folders.Contains(clip.Name.Split('/')[0])) loading.Add(clip.Load());
            else clip.Open();
        return Task.WhenAll(loading);
    });

    string PathOf(string name) => Path.Combine(folder, name + ".ogg");
}
