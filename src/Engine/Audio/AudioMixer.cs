using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// Mixes all sounds into the buffers of a sound device or a test. Without a device, each frame of the world advances the sounds, so that <see
/// cref="AudioSource.IsPlaying"/> gives the same answers.
/// </summary>
public sealed class AudioMixer
{
    public const int SampleRate = 48000;

    /// <summary>In decibels. Groups at this volume or below are silent.</summary>
    public const float Silence = -80;

    const int MostHeardAtOnce = 32;

    /// <summary>The largest sample value, and the seconds in which the volume recovers after it was reduced.</summary>
    const float Loudest = 0.75f, RecoverySeconds = 0.5f;

    /// <summary>The number of samples over which the volume is reduced, counting both channels.</summary>
    const int TurnSamples = 128;

    /// <summary>The distance to the side at which a sound is panned as far as possible.</summary>
    const float FullSide = 20;

    readonly Lock _mixing = new();
    readonly List<Voice> _voices = [];
    readonly Dictionary<string, AudioGroup> _groups = [];
    float _limit = 1;

    /// <summary>Whether a device calls <see cref="Mix"/> as time passes.</summary>
    public bool HasOutput { get; set; }

    public AudioListener? Listener => Listeners.Count > 0 ? Listeners[^1] : null;

    /// <summary>Raised when an audible sound starts.</summary>
    public event Action<AudioClip>? Began;

    internal List<AudioListener> Listeners { get; } = [];

    /// <summary>In decibels; 0 plays sounds as they were recorded.</summary>
    public void SetVolume(string group, float decibels) => Group(group).Decibels = decibels;

    public float GetVolume(string group) => Group(group).Decibels;

    /// <summary>Makes the volume of the outer group apply to the inner one too.</summary>
    public void Nest(string group, string within) => Group(group).Outer = Group(within);

    /// <summary>Fills the buffer with the next samples, left and right interleaved. Does not allocate memory.</summary>
    public void Mix(Span<float> output)
    {
        output.Clear();
        lock (_mixing)
        {
            foreach (var voice in _voices) voice.Mix(output);
        }
        Limit(output);
    }

    internal void Start(Voice voice, AudioClip clip, bool isMain, float volume)
    {
        var content = clip.Data;
        bool isHeard;
        lock (_mixing)
        {
            voice.Prepare(content, isMain, volume);
            Aim(voice);
            isHeard = voice.Loudness > 0;
            voice.Begin();
            voice.IsListed = true;
            _voices.Add(voice);
        }
        if (isHeard) Began?.Invoke(clip);
    }

    internal void EndFrame(float seconds)
    {
        lock (_mixing)
        {
            var heard = 0;
            foreach (var voice in _voices)
            {
                // The object may have been deactivated before the source was ever enabled.
                if (!voice.Source.IsActiveAndEnabled) voice.Stop();
                Aim(voice);
                if (voice.Loudness > 0) heard++;
                if (!HasOutput) voice.Skip(seconds);
            }
            _voices.RemoveAll(static voice => !(voice.IsListed = !voice.IsOver));
            if (heard > MostHeardAtOnce) KeepTheLoudest();
        }
    }

    void Aim(Voice voice)
    {
        var source = voice.Source;
        var volume = source.Mute ? 0 : source.Volume * voice.Volume * (source.Group is { } group ? Group(group).Gain : 1);
        if (source.Everywhere || volume == 0)
        {
            voice.Aim(volume, volume);
            return;
        }
        if (Listener is not { } listener)
        {
            voice.Aim(0, 0);
            return;
        }
        var offset = source.Position - listener.Position;
        var nearness = Math.Clamp((source.MaxDistance - offset.Length()) / MathF.Max(source.MaxDistance - source.MinDistance, 0.01f), 0, 1);
        var side = Math.Clamp(offset.X / FullSide, -1, 1) * 0.7f;
        volume *= nearness * nearness;
        voice.Aim(volume * MathF.Sqrt(1 - side), volume * MathF.Sqrt(1 + side));
    }

    void KeepTheLoudest()
    {
        _voices.Sort(static (a, b) => a.Source.Priority != b.Source.Priority
            ? a.Source.Priority.CompareTo(b.Source.Priority)
            : b.Loudness.CompareTo(a.Loudness));
        for (var i = MostHeardAtOnce; i < _voices.Count; i++) _voices[i].Aim(0, 0);
    }

    AudioGroup Group(string name)
    {
        if (!_groups.TryGetValue(name, out var group)) _groups[name] = group = new AudioGroup();
        return group;
    }

    /// <summary>Reduces the volume at once when all sounds together are too loud, and restores it slowly.</summary>
    void Limit(Span<float> output)
    {
        var (peak, way) = (0f, TurnSamples);
        for (var i = 0; i < output.Length; i++)
        {
            var size = MathF.Abs(output[i]);
            peak = MathF.Max(peak, size);
            // The reduction has to be complete before the first sample that is too loud.
            if (size * _limit > Loudest) way = Math.Min(way, i);
        }
        if (peak == 0) return;
        var wanted = MathF.Min(1, Loudest / peak);
        var to = wanted < _limit ? wanted : _limit + (wanted - _limit) * MathF.Min(output.Length / 2f / SampleRate / RecoverySeconds, 1);
        for (var i = 0; i < output.Length; i++) output[i] *= i < way ? _limit + (to - _limit) * i / way : to;
        _limit = to;
    }

    sealed class AudioGroup
    {
        float _gain = 1;

        public float Decibels
        {
            get;
            set
            {
                field = value;
                _gain = value <= Silence ? 0 : MathF.Pow(10, value / 20);
            }
        }

        public AudioGroup? Outer { get; set; }

        public float Gain => _gain * (Outer?.Gain ?? 1);
    }
}
