namespace Fenholt.Services;

/// <summary>Values that the operators can change after the release.</summary>
public interface IRemoteConfig
{
    RemoteConfigStatus LastFetchStatus { get; }
    DateTime LastFetchTime { get; }

    /// <summary>The active value as text. Falls back to the default, then to an empty text.</summary>
    string GetValue(string key);

    Task SetDefaultsAsync(IReadOnlyDictionary<string, object> defaults);

    /// <summary>Fetches the current values. They apply only after they are activated.</summary>
    Task FetchAsync();

    Task ActivateAsync();

    /// <summary>Values have changed during play and already apply.</summary>
    event EventHandler<RemoteConfigUpdate>? Updated;
}

public enum RemoteConfigStatus { Success, Failure, Pending }

public sealed class RemoteConfigUpdate(IReadOnlySet<string> updatedKeys) : EventArgs
{
    public IReadOnlySet<string> UpdatedKeys { get; } = updatedKeys;
}
