namespace Fenholt.Effects;

/// <summary>The variants of one sound.</summary>
public class AudioPool(params IEnumerable<AudioClip?> clips)
{
    List<AudioClip?> _clips = [];
    bool _isNullsCleared;
    int _last = -1, _before = -1;
    AudioClip? _next;

    /// <summary>Looked up until there are some, because a bundle may still add them.</summary>
    public List<AudioClip?> clipsPool => _clips.Count > 0 ? _clips : _clips = [.. _isNullsCleared ? clips.OfType<AudioClip>() : clips];

    public int ClipCount => clipsPool.Count;

    /// <summary>The clip that <see cref="RandomClip"/> will return. It stays the next one if it is not played.</summary>
    public AudioClip? NextClip => _next ??= Draw();

    /// <summary>Avoids the last two clips if there are others.</summary>
    public AudioClip? RandomClip
    {
        get
        {
            var clip = NextClip;
            _next = null;
            return clip;
        }
    }

    public AudioClip? Clip(int index)
    {
        ClearNulls();
        return clipsPool[index];
    }

    public void ClearNulls()
    {
        if (_isNullsCleared) return;
        _isNullsCleared = true;
        clipsPool.RemoveAll(static clip => clip is null);
    }

    AudioClip? Draw()
    {
        ClearNulls();
        var count = clipsPool.Count;
        if (count == 0) return null;
        int next;
        do next = Random.Shared.Next(count);
        while (count > 1 && next == _last || count > 2 && next == _before);
        (_before, _last) = (_last, next);
        return clipsPool[next];
    }
}
