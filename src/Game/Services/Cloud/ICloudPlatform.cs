namespace Fenholt.Services;

/// <summary>What the game asks of its cloud before it has signed anybody in.</summary>
public interface ICloudPlatform
{
    /// <summary>Tells the player whose cloud it is and where his village lies.</summary>
    Phrase Description { get; }

    /// <summary>The app that was created last; everything that needs the cloud uses it.</summary>
    ICloudApp? App { get; }

    /// <returns>Null when the text names no project.</returns>
    CloudAppOptions? ReadOptions(string json);

    ICloudApp? CreateApp(CloudAppOptions? options);

    Task<CloudDependencies> CheckAndFixDependenciesAsync();
}

/// <summary>One project of the cloud with its services.</summary>
public interface ICloudApp
{
    CloudAppOptions Options { get; }
    ICloudAuth Auth { get; }
    IDocumentDatabase Database { get; }
    ICloudFunctions Functions { get; }
    IRemoteConfig RemoteConfig { get; }
    ICloudStorage Storage { get; }
}

public sealed record CloudAppOptions(string ProjectId);

public enum CloudDependencies { Available, NoAccess }

/// <summary>An operation that the cloud refused or could not carry out.</summary>
public sealed class CloudException(string message, Exception? inner = null) : Exception(message, inner);
