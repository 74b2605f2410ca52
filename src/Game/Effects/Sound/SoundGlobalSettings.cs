namespace Fenholt.Effects;

/// <summary>Which sounds run in the scene and where each began.</summary>
public sealed class SoundGlobalSettings : Component
{
    readonly List<AudioClip> _audios = [];
    readonly List<Vector3> _positions = [];

    public IReadOnlyList<AudioClip> AudioClips => _audios;
    public IReadOnlyList<Vector3> Vector3s => _positions;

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
