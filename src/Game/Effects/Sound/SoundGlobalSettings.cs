namespace Fenholt.Effects;

/// <summary>The sounds that are playing in the scene, and the positions at which they started.</summary>
public sealed class SoundGlobalSettings : Component
{
    /// <summary>The shortest time in seconds between two audible sounds of a kind, and the time after which one has its full volume.</summary>
    const float Apart = 0.05f, AloneAfter = 0.15f;

    readonly List<AudioClip> _audios = [];
    readonly List<Vector3> _positions = [];
    readonly Dictionary<AudioPool, double> _lastInCrowd = [];

    public IReadOnlyList<AudioClip> AudioClips => _audios;
    public IReadOnlyList<Vector3> Vector3s => _positions;

    /// <summary>Limits the steps and cries of a crowd, so that music and more important sounds stay audible.</summary>
    /// <returns>The volume of one more sound of this kind. 0: it is too close to the previous one.</returns>
    public float VolumeInCrowd(AudioPool kind)
    {
        var gap = World.Time.Real - _lastInCrowd.GetValueOrDefault(kind, double.NegativeInfinity);
        if (gap < Apart) return 0;
        _lastInCrowd[kind] = World.Time.Real;
        return MathF.Min(1, MathF.Sqrt((float)gap / AloneAfter));
    }

    public void AddToDictionary(AudioClip clip, Vector3 position)
    {
        _audios.Add(clip);
        _positions.Add(position);
    }

    public void RemoveFromDictionary(AudioClip clip, Vector3 position)
    {
        for (var i = 0; i < _audios.Count; i++)
        {
            if (_audios[i] != clip || _positions[i] != position) continue;
            _audios.RemoveAt(i);
            _positions.RemoveAt(i);
            return;
        }
    }
}
