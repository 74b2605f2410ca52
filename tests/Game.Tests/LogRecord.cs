using System.Collections.Concurrent;

namespace Fenholt.Tests;

/// <summary>The errors logged while it lives, by all tests that run at the time.</summary>
sealed class LogRecord : IDisposable
{
    readonly ConcurrentQueue<string> _errors = [];

    public LogRecord() => Log.Written += Take;

    public IReadOnlyCollection<string> Errors => _errors;

    public void Dispose() => Log.Written -= Take;

    void Take(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error) _errors.Enqueue(entry.Text);
    }
}
