using System.IO.Compression;
using System.IO.Hashing;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Fenholt.Engine;

/// <summary>
/// Keeps drawn parts in the user's cache folder, under a key made from the source's content:
/// a changed source simply has another key. Losing the folder costs time and nothing else.
/// </summary>
sealed class ArtCache(string? folder)
{
    /// <summary>Raise it when sources are drawn differently than before.</summary>
    const int Version = 5;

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
            using var reader = new BinaryReader(new MemoryStream(bytes), Encoding.UTF8);
            var entries = new Entry[reader.ReadInt32()];
            for (var i = 0; i < entries.Length; i++) entries[i] = Entry.Read(reader);
            var parts = new PartPicture[entries.Length];
            Parallel.For(0, entries.Length, i => parts[i] = entries[i].Unpack(bytes));
            return parts;
        }
        catch (Exception)
        {
            // A power cut or a bad disk can leave anything there, and all of it can be drawn again.
            return null;
        }
    }

    void Write(string path, PartPicture[] parts)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            var packed = new byte[parts.Length][];
            Parallel.For(0, parts.Length, i => packed[i] = Pack(parts[i].Raster.Levels[0]));
            // Another copy of the game may read or write the same file: it must appear as a whole.
            var unfinished = $"{path}.{Environment.ProcessId}";
            using (var writer = new BinaryWriter(File.Create(unfinished), Encoding.UTF8))
            {
                writer.Write(parts.Length);
                var start = 4 + parts.Sum(part => Entry.SizeOf(part));
                for (var i = 0; i < parts.Length; i++)
                {
                    Entry.Write(writer, parts[i], start, packed[i].Length);
                    start += packed[i].Length;
                }
                foreach (var pixels in packed) writer.Write(pixels);
            }
            File.Move(unfinished, path, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (Interlocked.Increment(ref _complaints) == 1) Log.Warning($"Drawn art cannot be kept in {Path.GetDirectoryName(path)}: {error.Message}");
        }
    }

    static byte[] Pack(byte[] pixels)
    {
        var target = new MemoryStream();
        using (var deflate = new DeflateStream(target, CompressionLevel.Fastest)) deflate.Write(pixels);
        return target.ToArray();
    }

    readonly record struct Entry(
        string Name, string? Parent, Vector2 Pivot, Rect Bounds, int Width, int Height, Margins Border, SpritePiece[] Pieces,
        SpritePiece[] Cores, int Start, int Length)
    {
        public static int SizeOf(PartPicture part)
        {
            var counter = new BinaryWriter(new MemoryStream(), Encoding.UTF8);
            Write(counter, part, 0, 0);
            return (int)counter.BaseStream.Length;
        }

        public static void Write(BinaryWriter writer, PartPicture part, int start, int length)
        {
            writer.Write(part.Name);
            writer.Write(part.Parent ?? "");
            foreach (var number in (ReadOnlySpan<float>)
                [part.Pivot.X, part.Pivot.Y, part.Bounds.X, part.Bounds.Y, part.Bounds.Width, part.Bounds.Height,
                 part.Border.Left, part.Border.Top, part.Border.Right, part.Border.Bottom])
                writer.Write(number);
            writer.Write(part.Raster.Width);
            writer.Write(part.Raster.Height);
            foreach (var pieces in (ReadOnlySpan<SpritePiece[]>)[part.Pieces, part.Cores])
            {
                writer.Write(pieces.Length);
                writer.Write(MemoryMarshal.AsBytes<SpritePiece>(pieces));
            }
            writer.Write(start);
            writer.Write(length);
        }

        public static Entry Read(BinaryReader reader) => new(
            reader.ReadString(), reader.ReadString() is { Length: > 0 } parent ? parent : null,
            new Vector2(reader.ReadSingle(), reader.ReadSingle()),
            new Rect(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle()),
            Border: new Margins(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle()),
            Width: reader.ReadInt32(), Height: reader.ReadInt32(), Pieces: ReadPieces(reader), Cores: ReadPieces(reader),
            Start: reader.ReadInt32(), Length: reader.ReadInt32());

        static SpritePiece[] ReadPieces(BinaryReader reader)
        {
            var pieces = new SpritePiece[reader.ReadInt32()];
            reader.BaseStream.ReadExactly(MemoryMarshal.AsBytes(pieces.AsSpan()));
            return pieces;
        }

        public PartPicture Unpack(byte[] file)
        {
            var pixels = new byte[Width * Height * 4];
            using (var inflate = new DeflateStream(new MemoryStream(file, Start, Length), CompressionMode.Decompress))
                inflate.ReadExactly(pixels);
            return new PartPicture(Name, Parent, Pivot, Bounds, Raster.From(Width, Height, pixels), Border, Pieces, Cores);
        }
    }
}
