/*
 * Listens to the log while enabled and turns the first error or exception after a scene load into
 * a saved stack trace and a JSON report sent over the web. Hear may run on any thread, so it only
 * posts the work. SendAnalyticEventOnError then sets the shared flag, saves and starts the
 * sending, and the next scene load clears the flag.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Encodings.Web;

namespace Fenholt.Services;

/// <summary>Reports the first error of each scene to the developers, without personal data.</summary>
public sealed class ExceptionTracker : Component
{
    public static readonly string s_collectURL = "https://collect.fenholt.invalid/events";

    static readonly JsonSerializerOptions s_plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public string _filename = "myFile.txt";
    public string _url = s_collectURL;

    AppHost _host = null!;
    IWebClient _web = null!;
    IAnalyticsService _analytics = null!;
    volatile bool _exceptionCaught;

    [Inject]
    public void Construct(AppHost host, IWebClient web, IAnalyticsService analytics) => (_host, _web, _analytics) = (host, web, analytics);

    public void SendAnalyticEventOnError(string condition, string? stackTrace, LogLevel type)
    {
        // Several errors can be posted before the first is handled, so Hear's check of the flag is
        // repeated here.
        if (type is not (LogLevel.Error or LogLevel.Exception) || _exceptionCaught) return;
        _exceptionCaught = true;
        Save(stackTrace ?? "");
        World.Tasks.Forget(SendJsonData(stackTrace ?? "", condition));
    }

    public void Save(string text)
    {
        // Replaces the text of the previous error. If the disk or the rights refuse, only this
        // file is lost and the report is still sent.
        try { File.WriteAllText(Path.Combine(_host.DataFolder, _filename), text); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Warning($"The error was not written down: {error.Message}"); }
    }

    public async Task SendJsonData(string stackTrace, string condition)
    {
        var report = Report(stackTrace.ReplaceLineEndings(""), condition.ReplaceLineEndings(""));
        Log.Info(stackTrace);
        Log.Info(report);
        var answer = await _web.Post(_url, report);
        // A refused report is logged as Info. As an Error, Hear would pick it up and start another
        // report if a scene load had cleared the flag during the wait.
        Log.Info(answer.IsSuccess ? $"JSON data sent successfully. Response: {answer.Text}" : $"Error sending JSON data: {answer.Text}");
    }

    public void SendCustomEvent(string stackTrace, string condition)
    {
        Log.Info(stackTrace);
        Log.Info(condition);
        _analytics.Record("Error", ("stackTrace", stackTrace));
        _analytics.Record("Error", ("stackTrace", "Same place - same error"));
    }

    protected override void OnCreated()
    {
        Log.Info($"Timestamp: {World.Clock.GetLocalNow():dd.MM_HH:mm}");
        Log.Info(_host.Version);
    }

    protected override void OnEnabled()
    {
        Log.Written += Hear;
        World.Scenes.Loaded += OnSceneChanged;
    }

    protected override void OnDisabled()
    {
        Log.Written -= Hear;
        World.Scenes.Loaded -= OnSceneChanged;
    }

    /// <summary>May be called on any thread.</summary>
    void Hear(LogEntry entry)
    {
        // The pattern ends before the &&, so the flag holds back both levels.
        if (entry.Level is LogLevel.Error or LogLevel.Exception && !_exceptionCaught)
            World.Tasks.Post(() => SendAnalyticEventOnError(entry.Text, entry.StackTrace, entry.Level));
    }

    void OnSceneChanged(Scene scene, SceneMode mode) => _exceptionCaught = false;

    // Uses its own random numbers: an error must not change the course of a game with a fixed seed.
    string Report(string stackTrace, string condition) =>
        $"{{\"eventName\": \"Error\", \"eventTimestamp\": {Text($"{World.Clock.GetLocalNow():yyyy-MM-dd HH:mm:ss.fff}")}, " +
        $"\"eventUUID\": {Text(new GameRandom(Random.Shared).RandomFromPattern())}, \"userID\": {Text(_analytics.UserId)}, " +
        $"\"eventParams\": {{\"stackTrace\": {Text($"{condition} {stackTrace}")}, \"clientVersion\": {Text(_host.Version)}}} }}";

    /// <summary>
    /// Returns a complete JSON literal with its own quotes, so Report must not add any around it.
    /// </summary>
    static string Text(string value) => JsonValue.Create(WithoutNames(value)).ToJsonString(s_plain);

    /// <summary>Removes the home folder from paths, because it often contains the player's name.</summary>
    static string WithoutNames(string text) =>
        Environment.GetFolderPath(Environment.SpecialFolder.UserProfile) is { Length: > 1 } home ? text.Replace(home, "~") : text;
}
