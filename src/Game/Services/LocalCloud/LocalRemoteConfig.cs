/*
 * Serves remote values from three layers: fetched values wait until they are activated, active
 * values answer lookups, and defaults fill the gaps. A fetch reads the shipped values and lays the
 * file in the cloud's folder over them. Once a fetch has succeeded, adding a listener to Updated
 * also starts a watcher on that file. A change seen by the watcher skips the separate activation:
 * the values are read again, become active at once and the listeners learn which keys differ.
 */
using System.Globalization;
using System.Text.Json;
using Values = System.Collections.Generic.Dictionary<string, string>;

namespace Fenholt.Services;

/// <summary>
/// The remote values that come with the game, overridden by a file in the cloud's folder. Editing that file changes
/// the values while the game runs.
/// </summary>
sealed class LocalRemoteConfig(string folder, ShippedData data, CloudConnection connection) : IRemoteConfig, IDisposable
{
    const string FileName = "remote-config.json";

    // Wait a moment after a change, because editors save a file in several steps.
    static readonly TimeSpan s_settlingTime = TimeSpan.FromMilliseconds(200);

    /// <summary>
    /// These dictionaries are replaced as a whole and not changed in place, so _active and _fetched
    /// may share one object.
    /// </summary>
    Values _defaults = [], _fetched = [], _active = [];
    EventHandler<RemoteConfigUpdate>? _updated;
    FileSystemWatcher? _watcher;
    /// <summary>
    /// True while a change waits for the file to settle. Further events in that time are covered by
    /// the same read.
    /// </summary>
    bool _settling;

    public RemoteConfigStatus LastFetchStatus { get; private set; } = RemoteConfigStatus.Pending;
    public DateTime LastFetchTime { get; private set; } = DateTime.UnixEpoch;

    public event EventHandler<RemoteConfigUpdate>? Updated
    {
        add
        {
            // The handler is kept in any case, but only a subscription made after a successful
            // fetch starts the watcher. If watching failed, the next subscription tries again.
            _updated += value;
            // Watching a folder that does not respond would block the game.
            if (LastFetchStatus == RemoteConfigStatus.Success) _watcher ??= Watch();
        }
        remove => _updated -= value;
    }

    /// <summary>
    /// Only a missing key falls through to the next layer. An active value that is empty text still
    /// wins over the default.
    /// </summary>
    public string GetValue(string key) => _active.GetValueOrDefault(key) ?? _defaults.GetValueOrDefault(key) ?? "";

    public Task SetDefaultsAsync(IReadOnlyDictionary<string, object> defaults)
    {
        _defaults = AsText(defaults!);
        return connection.Ask(CloudCalls.None, static () => { });
    }

    public async Task FetchAsync()
    {
        try
        {
            _fetched = await connection.Ask(CloudCalls.Config, ReadValues);
            LastFetchStatus = RemoteConfigStatus.Success;
            LastFetchTime = DateTime.UtcNow;
        }
        catch
        {
            // The values of the last successful fetch and its time stay as they were.
            LastFetchStatus = RemoteConfigStatus.Failure;
            throw;
        }
    }

    public async Task ActivateAsync()
    {
        await connection.Ask(CloudCalls.None, static () => { });
        // Read after the wait, so a fetch that completes in the meantime is activated too.
        _active = _fetched;
    }

    public void Dispose() => _watcher?.Dispose();

    Values ReadValues()
    {
        // The file needs to hold only the keys that differ. Shipped a=1, b=2 and a file with b=3
        // give a=1, b=3. Without the file the shipped values stand alone.
        var values = data.RemoteConfig();
        var path = Path.Combine(folder, FileName);
        try
        {
            if (File.Exists(path))
                foreach (var (key, value) in CloudJson.Read(SafeFile.Read(path)))
                    values[key] = value;
        }
        catch (JsonException error) { throw new CloudException($"{path} cannot be read: {error.Message}", error); }
        return AsText(values);
    }

    FileSystemWatcher? Watch()
    {
        // Captures the subscriber's context, so that listeners are called there and not on the
        // watcher's thread. Without one, the plain context posts to the thread pool.
        try { return WatchFile(SynchronizationContext.Current ?? new SynchronizationContext()); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The system limits the number of watchers. Changes then apply at the next start.
            Log.Warning($"{folder} is not watched: {error.Message}");
            return null;
        }
    }

    FileSystemWatcher WatchFile(SynchronizationContext listeners)
    {
        // FileSystemWatcher throws if its folder does not exist.
        Directory.CreateDirectory(folder);
        var watcher = new FileSystemWatcher(folder, FileName);
        FileSystemEventHandler tell = (_, _) => listeners.Post(_ => TakeChanges(), null);
        watcher.Changed += tell;
        watcher.Created += tell;
        watcher.Deleted += tell;
        // Some editors write a new file and rename it over the old one. The lambda is needed
        // because this event has another delegate type.
        watcher.Renamed += (sender, change) => tell(sender, change);
        watcher.EnableRaisingEvents = true;
        return watcher;
    }

    async void TakeChanges()
    {
        if (_settling) return;
        _settling = true;
        await Task.Delay(s_settlingTime);
        // Cleared before reading, so a change that arrives during the read starts another round
        // instead of being lost.
        _settling = false;
        try
        {
            var values = await connection.Ask(CloudCalls.Config, ReadValues);
            // The union finds added and removed keys as well as changed ones. Active a=1, b=2
            // against new b=3, c=4 reports a, b and c.
            var changed = values.Keys.Union(_active.Keys)
                .Where(key => values.GetValueOrDefault(key) != _active.GetValueOrDefault(key)).ToHashSet();
            if (changed.Count == 0) return;
            _active = _fetched = values;
            _updated?.Invoke(this, new RemoteConfigUpdate(changed));
        }
        catch (Exception error) { Log.Exception(error, this); }
    }

    /// <summary>
    /// Booleans become lower-case text, where Convert would give "True". The invariant culture
    /// keeps 0.5 from turning into "0,5" on some devices, and null becomes empty text.
    /// </summary>
    static Values AsText(IEnumerable<KeyValuePair<string, object?>> values) => values.ToDictionary(
        static pair => pair.Key,
        static pair => pair.Value is bool yes
            ? yes ? "true" : "false"
            : Convert.ToString(pair.Value, CultureInfo.InvariantCulture) ?? "");
}
