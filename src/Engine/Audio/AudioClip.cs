using NVorbis;

namespace Fenholt.Engine;

/// <summary>
/// A recorded sound. Its file is opened when somebody first asks for its length or plays it, and
/// decoded on another thread while its beginning already plays.
/// </summary>
public sealed class AudioClip
{
    readonly Lazy<Content> _content;

    internal AudioClip(string name, string path)
    {
        Name = name;
        _content = new Lazy<Content>(() => Content.Open(path));
    }

    /// <param name="samples">From -1 to 1, the channels side by side.</param>
    public AudioClip(string name, int channels, int rate, ReadOnlySpan<float> samples)
    {
        Name = name;
        var content = new Content(channels, rate, samples.Length / channels);
        content.Fill(samples);
        _content = new Lazy<Content>(content);
    }

    public string Name { get; }

    /// <summary>In seconds at pitch 1.</summary>
    public float Length => (float)_content.Value.Frames / _content.Value.Rate;

    internal Content Data => _content.Value;

    public override string ToString() => Name;

    /// <summary>Decodes ahead of the first play, on another thread.</summary>
    public void Load() => _content.Value.Load();

    internal sealed class Content(int channels, int rate, int frames, string? path = null)
    {
        short[]? _samples;
        volatile int _ready;

        public int Channels { get; } = channels;
        public int Rate { get; } = rate;
        public int Frames { get; } = frames;
        public short[] Samples => _samples!;

        /// <summary>How many frames can be played by now.</summary>
        public int Ready => _ready;

        public static Content Open(string path)
        {
            using var reader = new VorbisReader(path);
            return new Content(reader.Channels, reader.SampleRate, (int)reader.TotalSamples, path);
        }

        public void Load()
        {
            if (_samples is null && Interlocked.CompareExchange(ref _samples, new short[Frames * Channels], null) is null)
                Task.Run(Decode);
        }

        public void Fill(ReadOnlySpan<float> samples)
        {
            _samples = new short[Frames * Channels];
            Append(samples);
        }

        void Decode()
        {
            try
            {
                using var reader = new VorbisReader(path);
                var buffer = new float[8192 * Channels];
                while (reader.ReadSamples(buffer, 0, buffer.Length) is var count and > 0) Append(buffer.AsSpan(0, count));
            }
            catch (Exception error) { Log.Exception(error, path); }
            // What a damaged file lacks stays silent, or its sound would wait for ever.
            _ready = Frames;
        }

        void Append(ReadOnlySpan<float> samples)
        {
            var target = Samples.AsSpan(_ready * Channels);
            var count = Math.Min(samples.Length, target.Length);
            for (var i = 0; i < count; i++) target[i] = (short)(Math.Clamp(samples[i], -1, 1) * short.MaxValue);
            _ready += count / Channels;
        }
    }
}
