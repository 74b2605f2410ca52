using System.Diagnostics;

namespace Fenholt.Engine;

/// <summary>Files that stay complete after a crash, a power cut or a full disk, with either the old or the new content.</summary>
public static class SafeFile
{
    const string DraftEnding = ".draft", AsideEnding = ".bak-";

    static readonly TimeSpan s_oldestDraft = TimeSpan.FromHours(1), s_longestWait = TimeSpan.FromSeconds(1);

    public static void Write(string path, ReadOnlySpan<byte> content, bool ownerOnly = false)
    {
        // Each draft has its own name, because two programs may write the same file.
        var draft = $"{path}.{Guid.NewGuid():N}{DraftEnding}";
        try
        {
            using (var file = new FileStream(draft, DraftOptions(ownerOnly)))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
            File.Move(draft, path, overwrite: true);
        }
        catch
        {
            File.Delete(draft);
            throw;
        }
    }

    /// <summary>Opens a file for reading. Other programs may replace it while it is open.</summary>
    public static FileStream Open(string path) => new(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);

    public static byte[] Read(string path)
    {
        using var file = Open(path);
        var content = new byte[file.Length];
        file.ReadExactly(content);
        return content;
    }

    /// <summary>For a file without another copy. Waits if another program, such as a virus scanner, holds it for a moment.</summary>
    /// <exception cref="UnreadableFileException">The file is held for longer, or this program may never read it.</exception>
    public static byte[] ReadWhenFree(string path)
    {
        for (var start = Stopwatch.GetTimestamp(); ;)
        {
            try { return File.ReadAllBytes(path); }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                if (Stopwatch.GetElapsedTime(start) > s_longestWait) throw new UnreadableFileException(path, error);
            }
            Thread.Sleep(20);
        }
    }

    /// <summary>Renames an unusable file, or a folder that is in its place, and returns the new name.</summary>
    public static string SetAside(string path)
    {
        var aside = NameBeside(path);
        if (Directory.Exists(path)) Directory.Move(path, aside);
        else File.Move(path, aside);
        return aside;
    }

    /// <summary>A free name beside the file, for keeping a copy of it.</summary>
    public static string NameBeside(string path)
    {
        for (var number = 1; ; number++)
            if (path + AsideEnding + number is var name && !Path.Exists(name))
                return name;
    }

    /// <summary>Makes room for a new log. The old one stays as "NAME-before", because a crash is often reported after the next start.</summary>
    public static void KeepLog(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        if (new FileInfo(path) is not { Exists: true, Length: > 0 }) return;
        File.Move(path, Path.ChangeExtension(path, null) + "-before" + Path.GetExtension(path), overwrite: true);
    }

    public static bool IsAside(string path) => Path.GetExtension(path).StartsWith(AsideEnding, StringComparison.Ordinal);

    /// <summary>Removes unfinished drafts of this file that killed programs have left.</summary>
    public static void RemoveLeftovers(string path)
    {
        var folder = Path.GetDirectoryName(path)!;
        if (!Directory.Exists(folder)) return;
        foreach (var draft in Directory.EnumerateFiles(folder, $"{Path.GetFileName(path)}.*{DraftEnding}"))
            if (DateTime.UtcNow - File.GetLastWriteTimeUtc(draft) > s_oldestDraft)
                File.Delete(draft);
    }

    static FileStreamOptions DraftOptions(bool ownerOnly)
    {
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write, BufferSize = 0 };
        if (ownerOnly && !OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return options;
    }
}

/// <summary>The file exists but cannot be opened: a missing permission, a broken link, or another program holds it.</summary>
public sealed class UnreadableFileException(string path, Exception cause) : IOException($"{path} cannot be read: {cause.Message}", cause)
{
    public string Path => path;
}
