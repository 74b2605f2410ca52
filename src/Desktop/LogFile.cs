using System.Globalization;
using Fenholt.Engine;

namespace Fenholt.Desktop;

/// <summary>What went wrong before the game could write a log of its own; the terminal shows a line of each, also later.</summary>
sealed class LogFile : IDisposable
{
    readonly Lock _lock = new();
    StreamWriter? _file;

    /// <param name="folder">None: only the terminal shows it, and the last game's log stays.</param>
    public LogFile(string? folder = null)
    {
        Log.Written += Write;
        AppDomain.CurrentDomain.UnhandledException += TellEnd;
        if (folder is null) return;
        try
        {
            var path = Path.Combine(folder, "log.txt");
            SafeFile.KeepLog(path);
            _file = new StreamWriter(new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite)) { AutoFlush = true };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"No log is written: {error.Message}");
        }
    }

    /// <summary>From now on the game's own log has everything.</summary>
    public void EndStart()
    {
        lock (_lock)
        {
            _file?.Dispose();
            _file = null;
        }
    }

    public void Dispose()
    {
        AppDomain.CurrentDomain.UnhandledException -= TellEnd;
        Log.Written -= Write;
        EndStart();
    }

    static void TellEnd(object sender, UnhandledExceptionEventArgs end) => Log.Exception((Exception)end.ExceptionObject, "The end of the program");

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
