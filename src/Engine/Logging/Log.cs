namespace Fenholt.Engine;

public enum LogLevel { Log, Warning, Error, Assert, Exception }

public readonly record struct LogEntry(LogLevel Level, string Text, string? StackTrace);

/// <summary>The engine's log. Listeners are called on the thread that writes the entry.</summary>
public static class Log
{
    [ThreadStatic] static bool s_telling;

    public static event Action<LogEntry>? Written;

    public static void Info(string text) => Write(new LogEntry(LogLevel.Log, text, null));
    public static void Warning(string text) => Write(new LogEntry(LogLevel.Warning, text, null));
    public static void Error(string text) => Write(new LogEntry(LogLevel.Error, text, Environment.StackTrace));

    public static void Exception(Exception error, object? where = null) =>
        Write(new LogEntry(LogLevel.Exception,
            where is null ? $"{error.GetType().Name}: {error.Message}" : $"{where}: {error.GetType().Name}: {error.Message}",
            error.ToString()));

    static void Write(LogEntry entry)
    {
        // A listener that writes to the log must not call itself endlessly.
        if (s_telling) return;
        s_telling = true;
        try { Written?.Invoke(entry); }
        finally { s_telling = false; }
    }
}
