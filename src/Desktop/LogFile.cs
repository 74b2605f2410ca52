using System.Globalization;
using Fenholt.Engine;

namespace Fenholt.Desktop;

/// <summary>What went wrong in this run, for whoever helps the player; the terminal shows a line of each.</summary>
sealed class LogFile : IDisposable
{
    readonly Lock _lock = new();
    StreamWriter? _file;

    /// <param name="folder">None: only the terminal shows it, and the last game's log stays.</param>
    public LogFile(string? folder = null)
    {
        Log.Written += Write;
        if (folder is null) return;
        try
        {
            Directory.CreateDirectory(folder);
            _file = new StreamWriter(new FileStream(Path.Combine(folder, "log.txt"), FileMode.Create, FileAccess.Write, FileShare.ReadWrite)) { AutoFlush = true };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"No log is written: {error.Message}");
        }
    }

    public void Dispose()
    {
        Log.Written -= Write;
        _file?.Dispose();
    }

    void Write(LogEntry entry)
    {
        if (entry.Level != LogLevel.Log) Console.Error.WriteLine(entry.Text);
        lock (_lock)
        {
            try
            {
                _file?.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:HH:mm:ss.fff} {entry.Level}: {entry.Text}"));
                if (entry.StackTrace is { } trace) _file?.WriteLine(trace);
            }
            catch (IOException)
            {
                // A full disk must not end the game.
                _file = null;
            }
        }
    }
}
