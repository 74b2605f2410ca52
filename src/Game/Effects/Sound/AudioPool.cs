namespace Fenholt.Effects;

/// <summary>The takes of one sound.</summary>
public class AudioPool(params IEnumerable<AudioClip?> clips)
{
    List<AudioClip?> _clips = [];
    bool _isNullsCleared;
    int _last = -1;

    /// <summary>Looked for until there are some, since a bundle may still bring them.</summary>
    public List<AudioClip?> clipsPool => _clips.Count > 0 ? _clips : _clips = [.. _isNullsCleared ? clips.OfType<AudioClip>() : clips];

    public int ClipCount => clipsPool.Count;

    /// <summary>Never the same take twice in a row, where there are several.</summary>
    public AudioClip? RandomClip
    {
        get
        {
            ClearNulls();
            if (clipsPool.Count == 0) return null;
            var last = clipsPool.Count > 1 && _last < clipsPool.Count ? _last : -1;
            var next = Random.Shared.Next(last < 0 ? clipsPool.Count : clipsPool.Count - 1);
            if (last >= 0 && next >= last) next++;
            return clipsPool[_last = next];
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
}
