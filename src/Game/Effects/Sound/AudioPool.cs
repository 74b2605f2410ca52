namespace Fenholt.Effects;

/// <summary>The takes of one sound.</summary>
public class AudioPool(params IEnumerable<AudioClip?> clips)
{
    public readonly List<AudioClip?> clipsPool = [.. clips];

    bool _isNullsCleared;

    public int ClipCount => clipsPool.Count;

    public AudioClip? RandomClip
    {
        get
        {
            ClearNulls();
            return clipsPool.Count == 0 ? null : clipsPool[Random.Shared.Next(clipsPool.Count)];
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
