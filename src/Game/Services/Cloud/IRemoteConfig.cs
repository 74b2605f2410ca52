namespace Fenholt.Services;

/// <summary>Values that the operators of the game can change while it is out with its players.</summary>
public interface IRemoteConfig
{
    RemoteConfigStatus LastFetchStatus { get; }
    DateTime LastFetchTime { get; }

    /// <summary>The value in force as text: the activated one, else the default, else nothing.</summary>
    string GetValue(string key);

    Task SetDefaultsAsync(IReadOnlyDictionary<string, object> defaults);

    /// <summary>Asks for the current values, which count only once they are activated.</summary>
    Task FetchAsync();

    Task ActivateAsync();

    /// <summary>Values were changed during play; they are in force when this is raised.</summary>
    event EventHandler<RemoteConfigUpdate>? Updated;
}

public enum RemoteConfigStatus { Success, Failure, Pending }

public sealed class RemoteConfigUpdate(IReadOnlySet<string> updatedKeys) : EventArgs
{
    public IReadOnlySet<string> UpdatedKeys { get; } = updatedKeys;
}
