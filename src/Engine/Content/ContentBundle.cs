using System.Collections.Concurrent;
using System.IO.Compression;
using System.IO.Hashing;

namespace Fenholt.Engine;

/// <summary>
/// A pack of files, named as in the content folder. It is read and checked as a whole: nothing is unpacked to the disk,
/// a damaged bundle is not opened, and its file does not stay locked.
/// </summary>
public sealed class ContentBundle
{
    /// <summary>In bytes. A manipulated bundle from the cloud must not fill the memory.</summary>
    const long Largest = 256 << 20;

    /// <summary>Earlier results that may still be in memory, because map and level open the same bundles again and again.</summary>
    static readonly ConcurrentDictionary<string, Reading> s_readings = new();

    readonly Dictionary<string, byte[]> _files;

    ContentBundle(Dictionary<string, byte[]> files) => _files = files;

    public IReadOnlyCollection<string> Names => _files.Keys;

    /// <returns>Null if the file is missing, damaged or not a bundle.</returns>
    public static ContentBundle? Open(string path)
    {
        try { return Read(path); }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException or NotSupportedException)
        {
            Log.Warning($"The bundle {path} cannot be opened: {error.Message}");
            return null;
        }
    }

    static ContentBundle Read(string path)
    {
        using var source = SafeFile.Open(path);
        var (written, size) = (File.GetLastWriteTimeUtc(source.SafeFileHandle), source.Length);
        if (s_readings.TryGetValue(path, out var former) && (former.Written, former.Size) == (written, size) && former.Files.TryGetTarget(out var known))
            return new ContentBundle(known);
        using var archive = new ZipArchive(source);
        if (archive.Entries.Sum(static entry => (decimal)entry.Length) > Largest) throw new InvalidDataException("Its content is too large.");
        var files = new Dictionary<string, byte[]>();
        foreach (var entry in archive.Entries) files[entry.FullName] = Read(entry);
        s_readings[path] = new Reading(written, size, new(files));
        return new ContentBundle(files);
    }

    public bool Has(string name) => _files.ContainsKey(name);
    public byte[]? Find(string name) => _files.GetValueOrDefault(name);

    static byte[] Read(ZipArchiveEntry entry)
    {
        var content = GC.AllocateUninitializedArray<byte>((int)entry.Length);
        try
        {
            using var source = entry.Open();
            source.ReadExactly(content);
        }
        catch (EndOfStreamException error) { throw new InvalidDataException($"{entry.FullName} is incomplete.", error); }
        return Crc32.HashToUInt32(content) == entry.Crc32 ? content : throw new InvalidDataException($"{entry.FullName} is damaged.");
    }

    sealed record Reading(DateTime Written, long Size, WeakReference<Dictionary<string, byte[]>> Files);
}
