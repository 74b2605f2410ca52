using System.Buffers.Binary;

namespace Fenholt.Engine;

/// <summary>What an Ogg file tells of its sound, without the large tables that only decoding needs: the game must not wait for those.</summary>
readonly record struct VorbisHeader(int Channels, int Rate, int Frames)
{
    /// <exception cref="InvalidDataException">It is none, or damaged.</exception>
    public static VorbisHeader Read(ReadOnlySpan<byte> file)
    {
        const int PageHead = 27, Identification = 16, LongestHours = 1;
        var page = "OggS"u8;
        if (file.Length <= PageHead || !file.StartsWith(page)) throw new InvalidDataException("This is no Ogg file.");
        // A page lists the sizes of its parts before the first of them.
        var start = PageHead + file[PageHead - 1];
        if (file.Length < start + Identification || !file[(start + 1)..].StartsWith("vorbis"u8)) throw new InvalidDataException("This is no Vorbis sound.");
        var sound = file[start..];
        // Each page says where the sound stands at its end.
        var end = BinaryPrimitives.ReadInt64LittleEndian(file[(file.LastIndexOf(page) + 6)..]);
        var rate = BinaryPrimitives.ReadInt32LittleEndian(sound[12..]);
        if (end < 0 || rate <= 0 || end / rate >= LongestHours * 3600) throw new InvalidDataException("Its length is damaged.");
        return new(sound[11], rate, (int)end);
    }
}
