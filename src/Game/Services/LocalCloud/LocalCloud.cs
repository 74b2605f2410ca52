using System.Text.Json;

namespace Fenholt.Services;

/// <summary>
/// Stands in for the game's cloud. Documents, accounts, functions and remote values are files in one folder,
/// which may be on another disk or shared between computers.
/// </summary>
/// <param name="folder">Contains a folder for each project.</param>
/// <param name="shippedData">The data that comes with the game. It is never changed.</param>
/// <param name="shippedPacks">The bundles that come with the game. They are never changed.</param>
/// <param name="device">Stores which account is signed in on this device.</param>
public sealed class LocalCloud(string folder, string shippedData, string shippedPacks, ProtectedPreferences device, CloudConnection connection)
    : ICloudPlatform, IDisposable
{
    readonly ShippedData _data = new(shippedData);
    LocalRemoteConfig? _remoteConfig;
    LocalAccounts? _accounts;

    public Phrase Description { get; } = Phrase.Of("settings.cloud", ("folder", AtHome(folder)));

    public CloudConnection Connection => connection;
    public LocalGamesPlatform GamesPlatform { get; } = new(connection);
    public ICloudApp? App { get; private set; }

    /// <summary>Raised when the folder exists and is writable.</summary>
    public event Action? Answered;

    /// <summary>Raised when the player can play: he has an account on this device, or the cloud can create one.</summary>
    public event Action? PlayerWelcomed;

    public CloudAppOptions? ReadOptions(string json)
    {
        try
        {
            return CloudJson.Read(System.Text.Encoding.UTF8.GetBytes(json)).GetValueOrDefault("project_id") is string project
                ? new CloudAppOptions(project)
                : null;
        }
        catch (JsonException) { return null; }
    }

    public ICloudApp? CreateApp(CloudAppOptions? options)
    {
        if (options is null) return null;
        Dispose();
        var home = Path.Combine(folder, options.ProjectId);
        var database = new LocalDatabase(home, connection);
        _accounts = new LocalAccounts(database, connection, GamesPlatform, device);
        var functions = new LocalFunctions(database, _accounts, _data, connection);
        _remoteConfig = new LocalRemoteConfig(home, _data, connection);
        var storage = new LocalStorage(Path.Combine(home, "packs"), shippedPacks, connection);
        return App = new LocalApp(options, _accounts, database, functions, _remoteConfig, storage);
    }

    public async Task<CloudDependencies> CheckAndFixDependenciesAsync()
    {
        try
        {
            if (GamesPlatform.Player is { } player && _accounts is { } accounts)
            {
                accounts.Welcome(player);
                if (accounts.CurrentUser is not null) PlayerWelcomed?.Invoke();
                if (connection.IsOnline) await accounts.MakeWayFor(player);
            }
            await connection.Ask(CloudCalls.None, TryFolder);
            Answered?.Invoke();
            if (connection.IsOnline) PlayerWelcomed?.Invoke();
            return CloudDependencies.Available;
        }
        catch (Exception error) when (error is CloudException or IOException or UnauthorizedAccessException) { return CloudDependencies.NoAccess; }
    }

    public void Dispose() => _remoteConfig?.Dispose();

    void TryFolder()
    {
        Directory.CreateDirectory(folder);
        var probe = Path.Combine(folder, "probe");
        SafeFile.Write(probe, []);
        File.Delete(probe);
    }

    /// <summary>Shortens a path in the player's home folder to "~/...".</summary>
    public static string AtHome(string path)
    {
        var home = System.Environment.GetFolderPath(System.Environment.SpecialFolder.UserProfile);
        return home.Length > 1 && path.StartsWith(home + Path.DirectorySeparatorChar, StringComparison.Ordinal) ? "~" + path[home.Length..] : path;
    }

    sealed record LocalApp(
        CloudAppOptions Options, ICloudAuth Auth, IDocumentDatabase Database, ICloudFunctions Functions, IRemoteConfig RemoteConfig, ICloudStorage Storage)
        : ICloudApp;
}
