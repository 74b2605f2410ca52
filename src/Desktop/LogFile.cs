using System.Globalization;
using Fenholt.Engine;

namespace Fenholt.Desktop;

/// <summary>Logs errors until the game writes its own log. The terminal also shows warnings and errors after that.</summary>
sealed class LogFile : IDisposable
{
    readonly Lock _lock = new();

    /// <summary>The stack traces that the terminal has shown. Null if a log contains them.</summary>
    HashSet<string>? _shownTraces = [];
    StreamWriter? _file;

    /// <param name="folder">Null: only the terminal shows messages, and the log of the last game stays.</param>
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
            _shownTraces = null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Show($"The log cannot be written: {error.Message}");
        }
    }

    /// <summary>Closes the file, because the game's own log has everything from now on.</summary>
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

    /// <summary>Never throws, because the output may go to a file on a full disk.</summary>
    static void Show(string text)
    {
        try { Console.Error.WriteLine(text); }
        catch (IOException) { }
    }

    static void TellEnd(object sender, UnhandledExceptionEventArgs end) => Log.Exception((Exception)end.ExceptionObject, "Unhandled exception");

    void Write(LogEntry entry)
    {
        lock (_lock)
        {
            if (entry.Level != LogLevel.Log) Show(entry.Text);
            // An exception in every frame has the same trace each time.
            if (entry is { Level: LogLevel.Exception, StackTrace: { } cause } && _shownTraces?.Add(cause) is true) Show(cause);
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
