namespace Fenholt.Startup;

/// <summary>Connects the content catalogue to the cloud's storage, where each file's address has to be requested first.</summary>
public sealed class CloudContent(ContentCatalogue catalogue, ICloudPlatform cloud)
{
    readonly Dictionary<string, string> _addresses = [];

    /// <summary>Less important messages are not logged.</summary>
    public LogLevel LogLevel { get; set; } = LogLevel.Error;

    /// <summary>Before this is true, wait for <see cref="SetUp"/>.</summary>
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

    /// <summary>The address of a file in the cloud, or its id if the address is not known yet.</summary>
    public string Transform(ContentLocation location) => _addresses.GetValueOrDefault(location.InternalId, location.InternalId);

    /// <exception cref="CloudException">There is no such file, or the cloud does not answer.</exception>
    public Task<string> GetDownloadUrlAsync(string storageLocation) => Find(storageLocation).GetDownloadUrlAsync();

    /// <summary>Requests the addresses of all files that a scene still needs. Errors are reported later, by the download.</summary>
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
