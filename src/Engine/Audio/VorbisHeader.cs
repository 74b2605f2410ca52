using System.Buffers.Binary;

namespace Fenholt.Engine;

/// <summary>
/// Reads format and length from the first and last page of an Ogg Vorbis file. The decoder would build all its tables
/// first, and a level opens hundreds of recordings but plays only a few.
/// </summary>
readonly record struct VorbisHeader(int Channels, int Rate, int Frames)
{
    /// <summary>Ten minutes. A larger number means that the file is damaged.</summary>
    const long MostFrames = 600 * AudioMixer.SampleRate;

    static ReadOnlySpan<byte> Beginning => "\u0001vorbis"u8;
    static ReadOnlySpan<byte> Page => "OggS"u8;

    public static VorbisHeader Read(ReadOnlySpan<byte> recording)
    {
        var (first, last) = (recording.IndexOf(Beginning), recording.LastIndexOf(Page));
        if (first >= 0 && last > first)
        {
            // Skips the format version after the marker, and the version and flags at the start of the page.
            var format = recording[(first + Beginning.Length + sizeof(int))..];
            var place = recording[(last + Page.Length + 2)..];
            if (place.Length >= sizeof(long) && BinaryPrimitives.ReadInt64LittleEndian(place) is >= 0 and <= MostFrames and var frames)
                return new VorbisHeader(format[0], BinaryPrimitives.ReadInt32LittleEndian(format[1..]), (int)frames);
        }
        throw new InvalidDataException("The recording is incomplete");
    }
}
