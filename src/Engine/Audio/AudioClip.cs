using NVorbis;

namespace Fenholt.Engine;

/// <summary>
/// A recorded sound. Its recording is opened when somebody first asks for its length or plays it, and
/// decoded on another thread while its beginning already plays.
/// </summary>
public sealed class AudioClip
{
    const float LongSeconds = 15;

    readonly Func<Content> _open;
    volatile Lazy<Content> _content;
    volatile WeakReference<Content>? _former;

    /// <param name="read">The recording; none: it is missing, and the sound stays silent.</param>
    internal AudioClip(string name, Func<byte[]?> read)
    {
        Name = name;
        _open = () => read() is var recording && _former?.TryGetTarget(out var former) == true && former.IsOf(recording)
            ? former
            : Content.Open(name, recording);
        _content = new Lazy<Content>(_open);
    }

    /// <param name="samples">From -1 to 1, the channels side by side.</param>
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

    /// <summary>Gives up what was decoded of a long piece, which takes 10 MB a minute and is decoded again as it plays.</summary>
    internal void ForgetIfLong()
    {
        if (_content.IsValueCreated && Length > LongSeconds) Forget();
    }

    /// <summary>Looks for its recording once more when it is next needed; who plays it now plays on.</summary>
    internal void Forget()
    {
        // Each level brings its sounds anew, mostly the same ones.
        if (_content is { IsValueCreated: true, Value: var former }) _former = new WeakReference<Content>(former);
        _content = new Lazy<Content>(_open);
    }

    /// <summary>Decodes ahead of the first play, on another thread.</summary>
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

        /// <summary>How many frames can be played by now.</summary>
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
            // What a damaged file lacks stays silent, or its sound would wait for ever.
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
        /// The codec leaves a tiny step between the end of a loop and its beginning, which ticks in a
        /// quiet place: it is spread over the last moments. Sounds that end in silence have none.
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
