/*
 * Game events and social events both end in Write, which drops them unless collection is on and
 * the player has not refused. Otherwise it adds an append to a chain of tasks, which keeps the
 * lines in the order of the calls and the file access off the calling thread. Read waits for that
 * chain first, so it also finds events that were still queued. File errors cost a single event and
 * a warning, not the game.
 */
using System.Text.Json;

namespace Fenholt.Services;

/// <summary>Writes analytics events into a file beside the saves, one per line. The player can read the file and stop recording.</summary>
public sealed class LocalAnalytics(string file, Preferences preferences, TimeProvider clock) : IAnalyticsService, ISocialSdk
{
    const string UserIdKey = "analytics_user", RefusedKey = "analytics_refused";
    /// <summary>
    /// In bytes, 524,288 in all. Append checks it before it writes, so the file can end up longer
    /// by one line.
    /// </summary>
    const long LongestFile = 512 * 1024;

    readonly Lock _gate = new();
    /// <summary>
    /// The last task of the chain. It starts as completed, so the first append has something to
    /// follow.
    /// </summary>
    Task _writing = Task.CompletedTask;
    bool _isCollecting;

    public string UserId
    {
        get
        {
            // The id is created on the first read, as 32 hexadecimal digits without hyphens, and
            // later reads return the stored one.
            if (!preferences.Has(UserIdKey)) preferences.SetString(UserIdKey, Guid.NewGuid().ToString("N"));
            return preferences.GetString(UserIdKey);
        }
    }

    /// <summary>Once the player has stopped recording, the game cannot start it again.</summary>
    public bool IsRefused
    {
        get => preferences.GetInt(RefusedKey) == 1;
        set => preferences.SetInt(RefusedKey, value ? 1 : 0);
    }

    public bool IsInitialized { get; private set; }

    public Task<string> GetPrivacyAddress() => Task.FromResult(file);
    public void SetCollection(bool isOn) => _isCollecting = isOn;

    public void Record(string name, params ReadOnlySpan<(string Name, object? Value)> parameters)
    {
        var values = new Dictionary<string, object?>(parameters.Length);
        // If a name occurs twice, the last value wins; Add would throw instead.
        foreach (var (key, value) in parameters) values[key] = value;
        Write("game", name, values);
    }

    public void Initialize(Action onDone, Action<bool> onHideGame)
    {
        // Must be set before the callback, because FacebookInitializer checks it there and would
        // otherwise report a failure.
        IsInitialized = true;
        onDone();
    }

    public void ActivateApp() => Write("social", "activated", new Dictionary<string, object?>());
    public void LogAppEvent(string name, float? valueToSum, IReadOnlyDictionary<string, object?> parameters) => Write("social", name, parameters);

    /// <summary>Does nothing: there is no social service here.</summary>
    public void LogIn(IReadOnlyList<string> permissions, Action<string> onResult) => onResult("cancelled");
    public void LogOut() { }

    /// <summary>The recorded events, latest first.</summary>
    public IReadOnlyList<string> Read(int most)
    {
        Flush();
        // The file holds the oldest line first. With the lines a, b, c and most = 2, TakeLast
        // gives b, c and Reverse gives c, b.
        try { return File.Exists(file) ? [.. File.ReadLines(file).TakeLast(most).Reverse()] : []; }
        catch (IOException) { return []; }
    }

    public void Flush()
    {
        // Holding the lock keeps Write from extending the chain during the wait. Append must not
        // take the same lock, or this would wait forever.
        lock (_gate) _writing.Wait();
    }

    void Write(string source, string name, IReadOnlyDictionary<string, object?> parameters)
    {
        if (!_isCollecting || IsRefused) return;
        // The time is that of the call, not of the writing. The parameters are only serialised
        // later, on the task, so a caller must not change its dictionary afterwards.
        var note = new { time = clock.GetLocalNow().ToString("yyyy-MM-dd HH:mm:ss"), source, name, parameters };
        lock (_gate) _writing = _writing.ContinueWith(_ => Append(JsonSerializer.Serialize(note)), TaskScheduler.Default);
    }

    void Append(string line)
    {
        try
        {
            var notes = new FileInfo(file);
            // Keeps the last 500 lines. They are collected into an array first, because the file
            // cannot be rewritten while it is still being read.
            if (notes is { Exists: true, Length: > LongestFile }) File.WriteAllLines(file, [.. File.ReadLines(file).TakeLast(500)]);
            Directory.CreateDirectory(notes.DirectoryName!);
            File.AppendAllText(file, line + "\n");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"An event was not noted: {error.Message}");
        }
    }
}
