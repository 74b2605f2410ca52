/*
 * Queues a short form of each log entry as it is written, and moves the queue to the label once
 * per frame. The concurrent queue lets entries arrive from other threads while the label is set
 * only in the frame method.
 */
using System.Collections.Concurrent;

namespace Fenholt.Developer;

/// <summary>Shows the last lines of the log on the screen.</summary>
public sealed class LogConsole : Component
{
    const int Lines = 9, Longest = 110;

    public required Label text;

    readonly ConcurrentQueue<string> _news = [];
    readonly Queue<string> _lines = [];

    protected override void OnEnabled() => Log.Written += Hear;
    protected override void OnDisabled() => Log.Written -= Hear;

    protected override void OnFrame()
    {
        if (_news.IsEmpty) return;
        while (_news.TryDequeue(out var line)) _lines.Enqueue(line);
        while (_lines.Count > Lines) _lines.Dequeue();
        text.Text = string.Join('\n', _lines);
    }

    void Hear(LogEntry entry)
    {
        var line = entry.Text.AsSpan();
        // Keeps the text before the first line break: "a\nb" becomes "a", and text without a break
        // stays whole.
        if (line.IndexOf('\n') is >= 0 and var end) line = line[..end];
        _news.Enqueue($"{entry.Level}: {line[..Math.Min(line.Length, Longest)]}");
    }
}
