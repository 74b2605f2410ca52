using System.Buffers.Binary;

namespace Fenholt.Engine;

/// <summary>
/// What a recording's first and last page say about it. The decoder builds all its tables before it tells as much, and a level
/// opens hundreds of recordings of which it plays a few.
/// </summary>
readonly record struct VorbisHeader(int Channels, int Rate, int Frames)
{
    /// <summary>Ten minutes; only damage says more.</summary>
    const long MostFrames = 600 * AudioMixer.SampleRate;

    static ReadOnlySpan<byte> Beginning => "\u0001vorbis"u8;
    static ReadOnlySpan<byte> Page => "OggS"u8;

    public static VorbisHeader Read(ReadOnlySpan<byte> recording)
    {
        var (first, last) = (recording.IndexOf(Beginning), recording.LastIndexOf(Page));
        if (first >= 0 && last > first)
        {
            // The version of the format lies between the word and these, that of the page before its place in the recording.
            var format = recording[(first + Beginning.Length + sizeof(int))..];
            var place = recording[(last + Page.Length + 2)..];
            if (place.Length >= sizeof(long) && BinaryPrimitives.ReadInt64LittleEndian(place) is >= 0 and <= MostFrames and var frames)
                return new VorbisHeader(format[0], BinaryPrimitives.ReadInt32LittleEndian(format[1..]), (int)frames);
        }
        throw new InvalidDataException("This is no whole recording");
    }
}
