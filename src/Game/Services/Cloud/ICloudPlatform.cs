namespace Fenholt.Services;

/// <summary>Creates the cloud app that all other cloud services belong to.</summary>
public interface ICloudPlatform
{
    /// <summary>Tells the player where his cloud saves are stored.</summary>
    Phrase Description { get; }

    /// <summary>The app that was created last.</summary>
    ICloudApp? App { get; }

    /// <returns>Null if the text names no project.</returns>
    CloudAppOptions? ReadOptions(string json);

    ICloudApp? CreateApp(CloudAppOptions? options);

    Task<CloudDependencies> CheckAndFixDependenciesAsync();
}

/// <summary>A cloud project with its services.</summary>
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

/// <summary>The cloud refused a call or could not complete it.</summary>
public sealed class CloudException(string message, Exception? inner = null) : Exception(message, inner);
