namespace Fenholt.Effects;

/// <summary>Which sounds run in the scene and where each began.</summary>
public sealed class SoundGlobalSettings : Component
{
    /// <summary>Seconds between two steps that can still be told apart, and those after which one is heard alone.</summary>
    const float BetweenSteps = 0.05f, AloneAfter = 0.15f;

    readonly List<AudioClip> _audios = [];
    readonly List<Vector3> _positions = [];
    readonly Dictionary<AudioPool, double> _lastSteps = [];

    public IReadOnlyList<AudioClip> AudioClips => _audios;
    public IReadOnlyList<Vector3> Vector3s => _positions;

    /// <summary>A crowd patters, but does not drown what matters.</summary>
    /// <returns>How loud one more step is among all that fall; 0: it falls together with another one.</returns>
    public float StepInCrowd(AudioPool steps)
    {
        var gap = World.Time.Real - _lastSteps.GetValueOrDefault(steps, double.NegativeInfinity);
        if (gap < BetweenSteps) return 0;
        _lastSteps[steps] = World.Time.Real;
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
