using System.Globalization;

namespace Fenholt.Developer;

/// <summary>
/// Writes the game's log into a file, for whoever helps a player. What comes again and again is counted, not repeated.
/// Nothing waits in memory: whatever ends the game, the file has all that was said before.
/// </summary>
public sealed class DebugLogger : Component
{
    const string EntryPattern = "[{0}][{1}]{2}", RepeatPattern = "[{0}] [Repeating({1})] [{2}]{3}", ClosingPattern = "[/{0}]";

    readonly Lock _lock = new();

    /// <summary>Offers the file to the player.</summary>
    public bool _active = true;

    string filePath = "";
    LogLevel repeatingType = LogLevel.Error;
    string repeatingString = "", repeatingStackTrace = "";
    int repeatCount = 1;
    AppHost _host = null!;

    public bool active => _active;

    [Inject]
    void Construct(AppHost host) => _host = host;

    public void ShareLogFile() => _host.Copy(filePath);

    protected override void OnEnabled()
    {
        filePath = $"{_host.DataFolder}/LogFile.log";
        KeepLastRun();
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
            // The same error from elsewhere tells nothing new.
            if (type == LogLevel.Log || stackTrace == repeatingStackTrace) repeatCount++;
            return;
        }
        if (repeatCount > 1) Write(repeatingString, repeatingStackTrace, repeatingType, repeatCount);
        (repeatCount, repeatingType, repeatingString, repeatingStackTrace) = (1, type, logString, stackTrace);
        Write(logString, stackTrace, type, 1);
    }

    void Write(string text, string stackTrace, LogLevel type, int count)
    {
        var (culture, time) = (CultureInfo.CurrentCulture, World.Clock.GetLocalNow().DateTime);
        var head = count > 1 ? string.Format(culture, RepeatPattern, time, count, type, text) : string.Format(culture, EntryPattern, time, type, text);
        var end = string.Format(culture, ClosingPattern, type);
        var newLine = System.Environment.NewLine;
        try { File.AppendAllText(filePath, type is LogLevel.Warning or LogLevel.Log ? head + end + newLine : head + newLine + stackTrace + end + newLine); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A full disk must not end the game.
        }
    }

    /// <summary>Nobody asks for the log of a crash before the game runs again.</summary>
    void KeepLastRun()
    {
        try
        {
            Directory.CreateDirectory(_host.DataFolder);
            if (File.Exists(filePath)) File.Move(filePath, $"{_host.DataFolder}/LogFile-before.log", overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Engine.Log.Warning($"The log of the last run is not kept: {error.Message}");
        }
    }
}

public sealed class DebugLoggerInstaller : Installer
{
    public required DebugLogger logger;

    public override void InstallBindings() => Bindings.Bind(logger);
}
