namespace Fenholt.Startup;

/// <summary>Lets content lie in the cloud's storage, which gives out the address of a file only when it is asked.</summary>
public sealed class CloudContent(ContentCatalogue catalogue, ICloudPlatform cloud)
{
    readonly Dictionary<string, string> _addresses = [];

    /// <summary>Nothing less important than this is logged.</summary>
    public LogLevel LogLevel { get; set; } = LogLevel.Error;

    /// <summary>Whoever asks earlier waits for <see cref="SetUp"/>.</summary>
    public bool IsSetUp { get; private set; }

    public event Action? SetUp;

    public static bool IsInCloud(string id) => StorageReference.IsLocation(id);

    public void FinishSetUp()
    {
        IsSetUp = true;
        SetUp?.Invoke();
        SetUp = null;
    }

    public void Remember(string storageLocation, string address) => _addresses[storageLocation] = address;

    /// <summary>The address of a place in the cloud, once it is known.</summary>
    public string Transform(ContentLocation location) => _addresses.GetValueOrDefault(location.InternalId, location.InternalId);

    /// <exception cref="CloudException">There is no such file, or nobody answers.</exception>
    public Task<string> GetDownloadUrlAsync(string storageLocation) => Find(storageLocation).GetDownloadUrlAsync();

    /// <summary>Finds out the addresses of all that a scene still needs. Whatever goes wrong shows when it is downloaded.</summary>
    public async Task PrewarmDependencies(string key)
    {
        try
        {
            foreach (var missing in await catalogue.FindMissing(key))
                if (IsInCloud(missing.InternalId))
                    Remember(missing.InternalId, await GetDownloadUrlAsync(missing.InternalId));
        }
        catch (Exception error) when (error is CloudException or KeyNotFoundException or InvalidDataException or IOException)
        {
            Log.Warning($"Addresses are not known ahead: {error.Message}");
        }
    }

    internal StorageReference Find(string storageLocation) => StorageReference.FromLocation(cloud.App!.Storage, storageLocation);
}
