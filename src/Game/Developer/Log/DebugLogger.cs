using System.Globalization;

namespace Fenholt.Developer;

/// <summary>
/// Writes the game's log to a file, which helps to solve players' problems. Repeated messages are counted instead of repeated. Each
/// message is written at once, so that the file is complete however the game ends.
/// </summary>
public sealed class DebugLogger : Component
{
    const string EntryPattern = "[{0}][{1}]{2}", RepeatPattern = "[{0}] [Repeating({1})] [{2}]{3}", ClosingPattern = "[/{0}]";

    /// <summary>In characters. An error in every frame must not fill the disk: a new file is started, and the previous one is kept.</summary>
    const int LargestSize = 4_000_000;

    readonly Lock _lock = new();

    /// <summary>Whether the player can copy the path of the file.</summary>
    public bool active { get; set; } = true;

    string filePath = "";
    LogLevel repeatingType = LogLevel.Error;
    string repeatingString = "", repeatingStackTrace = "";
    int repeatCount = 1, _size;
    AppHost _host = null!;
    TimeProvider _clock = null!;

    [Inject]
    void Construct(AppHost host) => _host = host;

    public void ShareLogFile() => _host.Copy(filePath);

    protected override void OnEnabled()
    {
        _clock = World.Clock;
        filePath = $"{_host.DataFolder}/LogFile.log";
        BeginFile();
        Engine.Log.Written += Hear;
    }

    protected override void OnDisabled() => Engine.Log.Written -= Hear;

    void Hear(LogEntry entry)
    {
        lock (_lock) Log(entry.Text, entry.StackTrace ?? "", entry.Level);
    }

    void Log(string logString, string stackTrace, LogLevel type)
    {
        if (type == repeatingType && logString == repeatingString)
        {
            // The same error from another place contains nothing new.
            if (type == LogLevel.Log || stackTrace == repeatingStackTrace) repeatCount++;
            return;
        }
        if (repeatCount > 1) Write(repeatingString, repeatingStackTrace, repeatingType, repeatCount);
        (repeatCount, repeatingType, repeatingString, repeatingStackTrace) = (1, type, logString, stackTrace);
        Write(logString, stackTrace, type, 1);
    }

    void Write(string text, string stackTrace, LogLevel type, int count)
    {
        var (culture, time) = (CultureInfo.CurrentCulture, _clock.GetLocalNow().DateTime);
        var head = count > 1 ? string.Format(culture, RepeatPattern, time, count, type, text) : string.Format(culture, EntryPattern, time, type, text);
        var end = string.Format(culture, ClosingPattern, type);
        var newLine = System.Environment.NewLine;
        var entry = type is LogLevel.Warning or LogLevel.Log ? head + end + newLine : head + newLine + stackTrace + end + newLine;
        if (_size + entry.Length > LargestSize) BeginFile();
        _size += entry.Length;
        try { File.AppendAllText(filePath, entry); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A full disk must not end the game.
        }
    }

    void BeginFile()
    {
        _size = 0;
        try { SafeFile.KeepLog(filePath); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The old file is continued.
        }
    }
}

public sealed class DebugLoggerInstaller(DebugLogger logger) : Installer<DebugLogger>(logger);
