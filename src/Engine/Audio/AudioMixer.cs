using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// Mixes everything that sounds into the buffers of a sound device, or of a test. Without a device
/// the world's frames move the sounds on, so that "is playing" means the same.
/// </summary>
public sealed class AudioMixer
{
    public const int SampleRate = 48000;

    /// <summary>In decibels; what is not louder is not heard at all.</summary>
    public const float Silence = -80;

    const int MostHeardAtOnce = 32;

    /// <summary>What a sample may reach, and the seconds in which the volume recovers from more.</summary>
    const float Loudest = 0.75f, RecoverySeconds = 0.5f;

    /// <summary>In which the volume is turned down, left and right counted.</summary>
    const int TurnSamples = 128;

    /// <summary>How far to the side a sound stands that comes from one side only.</summary>
    const float FullSide = 20;

    readonly Lock _mixing = new();
    readonly List<Voice> _voices = [];
    readonly Dictionary<string, AudioGroup> _groups = [];
    float _limit = 1;

    /// <summary>Somebody calls <see cref="Mix"/> as time passes.</summary>
    public bool HasOutput { get; set; }

    /// <summary>Where the player's ear is.</summary>
    public AudioListener? Listener => Listeners.Count > 0 ? Listeners[^1] : null;

    /// <summary>A sound begins that the player can hear.</summary>
    public event Action<AudioClip>? Began;

    internal List<AudioListener> Listeners { get; } = [];

    /// <summary>In decibels; 0 plays sounds as they were recorded.</summary>
    public void SetVolume(string group, float decibels) => Group(group).Decibels = decibels;

    public float GetVolume(string group) => Group(group).Decibels;

    /// <summary>The inner group's sounds follow the outer one's volume too.</summary>
    public void Nest(string group, string within) => Group(group).Outer = Group(within);

    /// <summary>Fills the buffer with the next moment, left and right side by side. Allocates nothing.</summary>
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
        lock (_mixing)
        {
            voice.Prepare(content, isMain, volume);
            Aim(voice);
            voice.Begin();
            voice.IsListed = true;
            _voices.Add(voice);
        }
        if (voice.Loudness > 0) Began?.Invoke(clip);
    }

    internal void EndFrame(float seconds)
    {
        lock (_mixing)
        {
            var heard = 0;
            foreach (var voice in _voices)
            {
                // Its object may have gone to sleep before it was ever enabled.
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

    /// <summary>Turns everything down for as long as it is too loud together: at once, and slowly up again.</summary>
    void Limit(Span<float> output)
    {
        var (peak, way) = (0f, TurnSamples);
        for (var i = 0; i < output.Length; i++)
        {
            var size = MathF.Abs(output[i]);
            peak = MathF.Max(peak, size);
            // The turn ends before the first sample that needs it.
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
