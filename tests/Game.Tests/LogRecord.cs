using System.Collections.Concurrent;

namespace Fenholt.Tests;

/// <summary>Collects the errors that the current test logs, on any thread. Other tests run at the same time and log their own errors.</summary>
sealed class LogRecord : IDisposable
{
    static readonly AsyncLocal<LogRecord?> s_ofTest = new();

    readonly ConcurrentQueue<string> _errors = [];

    public LogRecord()
    {
        s_ofTest.Value = this;
        Log.Written += Take;
    }

    public IReadOnlyCollection<string> Errors => _errors;

    public void Dispose() => Log.Written -= Take;

    void Take(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error && s_ofTest.Value == this) _errors.Enqueue(entry.Text);
    }
}
