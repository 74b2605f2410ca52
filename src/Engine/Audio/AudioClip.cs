using NVorbis;

namespace Fenholt.Engine;

/// <summary>A recorded sound. Its file is opened on first use, and decoded on another thread while the beginning already plays.</summary>
public sealed class AudioClip
{
    const float LongSeconds = 15;

    readonly Func<Content> _open;
    volatile Lazy<Content> _content;
    volatile WeakReference<Content>? _former;

    /// <param name="read">Reads the recording. If it returns null, the sound is silent.</param>
    internal AudioClip(string name, Func<byte[]?> read)
    {
        Name = name;
        _open = () => read() is var recording && _former?.TryGetTarget(out var former) == true && former.IsOf(recording)
            ? former
            : Content.Open(name, recording);
        _content = new Lazy<Content>(_open);
    }

    /// <param name="samples">From -1 to 1, with interleaved channels.</param>
    public AudioClip(string name, int channels, int rate, float[] samples)
    {
        Name = name;
        _open = () => new Content(channels, rate, samples.Length / channels, content =>
        {
            content.Append(samples);
            return Task.CompletedTask;
        });
        _content = new Lazy<Content>(_open);
    }

    public string Name { get; }

    /// <summary>In seconds at pitch 1.</summary>
    public float Length => (float)_content.Value.Frames / _content.Value.Rate;

    internal Content Data => _content.Value;

    internal void Open() => _ = _content.Value;

    /// <summary>Frees the samples of a long sound, which take 10 MB per minute. The next play decodes it again.</summary>
    internal void ForgetIfLong()
    {
        if (_content.IsValueCreated && Length > LongSeconds) Forget();
    }

    /// <summary>Reads the recording again on next use. Sounds that are playing continue.</summary>
    internal void Forget()
    {
        // Each level loads its sounds again, mostly the same ones. Unchanged recordings keep their decoded samples.
        if (_content is { IsValueCreated: true, Value: var former }) _former = new WeakReference<Content>(former);
        _content = new Lazy<Content>(_open);
    }

    /// <summary>Decodes the sound on another thread, before it is played for the first time.</summary>
    public Task Load() => _content.Value.Load();

    public override string ToString() => Name;

    internal sealed class Content
    {
        readonly Lazy<Task> _loading;
        byte[]? _recording;
        volatile int _ready;

        public Content(int channels, int rate, int frames, Func<Content, Task> fill)
        {
            (Channels, Rate, Frames) = (channels, rate, frames);
            _loading = new Lazy<Task>(() =>
            {
                Samples = new short[frames * channels];
                return fill(this);
            });
        }

        public int Channels { get; }
        public int Rate { get; }
        public int Frames { get; }
        public short[] Samples { get; private set; } = [];

        /// <summary>The number of frames that are decoded so far.</summary>
        public int Ready => _ready;

        public static Content Open(string name, byte[]? recording)
        {
            try
            {
                var header = VorbisHeader.Read(recording ?? throw new FileNotFoundException($"There is no sound \"{name}\""));
                return new Content(header.Channels, header.Rate, header.Frames, content => Task.Run(() => content.Fill(name, recording)))
                {
                    _recording = recording,
                };
            }
            catch (Exception error)
            {
                Log.Exception(error, name);
                return new Content(channels: 1, AudioMixer.SampleRate, frames: 0, static _ => Task.CompletedTask);
            }
        }

        public Task Load() => _loading.Value;

        public bool IsOf(byte[]? recording) => _recording is not null && _recording.AsSpan().SequenceEqual(recording);

        public void Append(ReadOnlySpan<float> samples)
        {
            var target = Samples.AsSpan(_ready * Channels);
            var count = Math.Min(samples.Length, target.Length);
            for (var i = 0; i < count; i++) target[i] = (short)(Math.Clamp(samples[i], -1, 1) * short.MaxValue);
            _ready += count / Channels;
        }

        void Fill(string name, byte[] recording)
        {
            try { Decode(recording); }
            catch (Exception error) { Log.Exception(error, name); }
            // The missing rest of a damaged file counts as silence. Otherwise the sound would wait for it for ever.
            _ready = Frames;
        }

        void Decode(byte[] recording)
        {
            using var reader = new VorbisReader(new MemoryStream(recording));
            var buffer = new float[8192 * Channels];
            while (reader.ReadSamples(buffer, 0, buffer.Length) is var count and > 0) Append(buffer.AsSpan(0, count));
            for (var channel = 0; channel < Channels; channel++) CloseLoop(channel);
        }

        /// <summary>
        /// The codec leaves a tiny step between the end of a loop and its beginning, which is heard as a tick in quiet places.
        /// This spreads the step over the last samples. Sounds that end in silence have no step.
        /// </summary>
        void CloseLoop(int channel)
        {
            const int Span = 960, Largest = 600;
            if (Frames < 2 * Span) return;
            var last = Samples.Length - Channels + channel;
            var step = Samples[channel] - (2 * Samples[last] - Samples[last - Channels]);
            if (Math.Abs(step) > Largest) return;
            for (var i = 0; i < Span; i++) Samples[last - i * Channels] += (short)(step * (Span - i) / Span);
        }
    }
}
