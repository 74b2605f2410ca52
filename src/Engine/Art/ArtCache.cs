/*
 * Returns drawn pictures from a file if a valid one exists, and otherwise calls the given draw
 * function and stores its result. Get names the file by a hash, TryRead verifies and decodes it,
 * and Write encodes the pictures and moves the finished file into place. I/O and access errors on
 * either path only cost a new drawing. The writing and reading methods must keep the same order of
 * fields.
 */
using System.IO.Hashing;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Fenholt.Engine;

/// <summary>
/// Caches drawn parts on disk. The key is a hash of the source, so a changed source is drawn again. The folder can be
/// deleted at any time.
/// </summary>
sealed class ArtCache(string? folder)
{
    /// <summary>Increase this when sources are drawn differently or the file format changes.</summary>
    const int Version = 6;

    /// <summary>A file begins with the checksum of the rest.</summary>
    const int ChecksumSize = sizeof(ulong);

    /// <summary>
    /// Failed writes so far. Only the first one is logged, and the count is raised atomically so
    /// that parallel callers do not log it twice.
    /// </summary>
    int _complaints;

    public PartPicture[] Get(byte[] source, float density, Func<PartPicture[]> draw)
    {
        if (folder is null) return draw();
        var path = Path.Combine(folder, Key(source, density));
        if (TryRead(path) is { } kept) return kept;
        var drawn = draw();
        Write(path, drawn);
        return drawn;
    }

    static string Key(byte[] source, float density)
    {
        // The same source gives other pixels at another density, so both are hashed. A higher
        // Version changes the names, so older files are no longer looked up but stay in the
        // folder.
        var hash = new XxHash128();
        hash.Append(source);
        hash.Append(BitConverter.GetBytes(density));
        hash.Append(BitConverter.GetBytes(Version));
        return Convert.ToHexStringLower(hash.GetCurrentHash()) + ".art";
    }

    static PartPicture[]? TryRead(string path)
    {
        try
        {
            if (!File.Exists(path)) return null;
            var bytes = File.ReadAllBytes(path);
            // A damaged file is ignored, and its parts are drawn again.
            if (bytes.Length < ChecksumSize || BitConverter.ToUInt64(bytes) != Checksum(bytes)) return null;
            using var reader = new BinaryReader(new MemoryStream(bytes, ChecksumSize, bytes.Length - ChecksumSize), Encoding.UTF8);
            var parts = new PartPicture[reader.ReadInt32()];
            for (var i = 0; i < parts.Length; i++) parts[i] = Read(reader);
            return parts;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A file that ends too early also lands here, because EndOfStreamException is an
            // IOException. Null makes Get draw the parts and replace the file.
            return null;
        }
    }

    void Write(string path, PartPicture[] parts)
    {
        var content = new MemoryStream();
        using (var writer = new BinaryWriter(content, Encoding.UTF8))
        {
            // Holds the place of the checksum. Checksum skips these eight bytes, so the real value
            // can be filled in afterwards without changing the result.
            writer.Write(0UL);
            writer.Write(parts.Length);
            foreach (var part in parts) Write(writer, part);
        }
        var bytes = content.ToArray();
        BitConverter.TryWriteBytes(bytes, Checksum(bytes));
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            // Another instance of the game may read or write the same file, so it has to appear complete.
            var unfinished = $"{path}.{Environment.ProcessId}";
            // The process number keeps two running instances from writing to the same temporary
            // file.
            File.WriteAllBytes(unfinished, bytes);
            File.Move(unfinished, path, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (Interlocked.Increment(ref _complaints) == 1) Log.Warning($"Drawn art cannot be cached in {Path.GetDirectoryName(path)}: {error.Message}");
        }
    }

    static ulong Checksum(byte[] file) => XxHash3.HashToUInt64(file.AsSpan(ChecksumSize));

    static void Write(BinaryWriter writer, PartPicture part)
    {
        writer.Write(part.Name);
        // A null string cannot be written, so a missing parent is stored as "" and Read turns it
        // back into null.
        writer.Write(part.Parent ?? "");
        foreach (var number in (ReadOnlySpan<float>)
            [part.Pivot.X, part.Pivot.Y, part.Bounds.X, part.Bounds.Y, part.Bounds.Width, part.Bounds.Height,
             part.Border.Left, part.Border.Top, part.Border.Right, part.Border.Bottom])
            writer.Write(number);
        foreach (var pieces in (ReadOnlySpan<SpritePiece[]>)[part.Pieces, part.Cores])
        {
            writer.Write(pieces.Length);
            // The pieces are stored as raw memory, so the layout of SpritePiece is part of the
            // file format: changing it requires a higher Version.
            writer.Write(MemoryMarshal.AsBytes<SpritePiece>(pieces));
        }
        writer.Write(part.Pixels.Width);
        writer.Write(part.Pixels.Height);
        writer.Write(part.Pixels.Bytes.Length);
        writer.Write(part.Pixels.Bytes);
    }

    /// <summary>
    /// C# evaluates arguments from left to right, so their order here is the order of the fields in
    /// the file and must match Write.
    /// </summary>
    static PartPicture Read(BinaryReader reader) => new(
        reader.ReadString(), reader.ReadString() is { Length: > 0 } parent ? parent : null,
        new Vector2(reader.ReadSingle(), reader.ReadSingle()),
        new Rect(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle()),
        new Margins(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle()),
        ReadPieces(reader), ReadPieces(reader),
        new PackedRaster(reader.ReadInt32(), reader.ReadInt32(), reader.ReadBytes(reader.ReadInt32())));

    static SpritePiece[] ReadPieces(BinaryReader reader)
    {
        var pieces = new SpritePiece[reader.ReadInt32()];
        // Fills the array's own memory straight from the stream. This works between other reads
        // because BinaryReader does not read ahead.
        reader.BaseStream.ReadExactly(MemoryMarshal.AsBytes(pieces.AsSpan()));
        return pieces;
    }
}
