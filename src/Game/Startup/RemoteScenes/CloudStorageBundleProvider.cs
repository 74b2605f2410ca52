namespace Fenholt.Startup;

/// <summary>Gets the address of a bundle from the cloud's storage. The usual provider does the rest.</summary>
public sealed class CloudStorageBundleProvider(ContentCatalogue catalogue, IBackgroundDownloads downloads, CloudContent content)
    : BundleProvider(catalogue, downloads)
{
    readonly Dictionary<string, ContentOperation> bundleOperationHandles = [];

    public override void Provide(ContentOperation operation)
    {
        LogInfo("Providing");
        var id = Catalogue.InternalIdTransform(operation.Location);
        LogInfo($"Transformed {operation.Location.InternalId} to {id}");
        if (!CloudContent.IsInCloud(id))
        {
            LogInfo("This is no file of the cloud and goes to the usual provider");
            base.Provide(operation);
        }
        else if (content.IsSetUp) _ = LoadResource(operation);
        else
        {
            LogInfo("Delaying load until Firebase is set up");
            content.SetUp += () => _ = LoadResource(operation);
        }
    }

    public override void Release(ContentLocation location, object? asset)
    {
        base.Release(location, asset);
        LogInfo("Releasing remote bundles");
        if (bundleOperationHandles.Remove(location.InternalId, out var operation)) Catalogue.Release(operation);
        LogInfo("Remote bundles are released");
    }

    async Task LoadResource(ContentOperation operation)
    {
        var storageLocation = Catalogue.InternalIdTransform(operation.Location);
        LogInfo($"Loading from {storageLocation}");
        string address;
        try { address = await content.GetDownloadUrlAsync(storageLocation); }
        catch (CloudException error)
        {
            Log.Error($"Could not get url for: {storageLocation}, {error.Message}");
            operation.Fail(error);
            return;
        }
        LogInfo($"Applying cache from {storageLocation} to {address}");
        content.Remember(storageLocation, address);
        foreach (var dependency in operation.Location.Dependencies ?? []) LogInfo($"Setting up dependency: {dependency}");
        if (bundleOperationHandles.TryGetValue(storageLocation, out var earlier)) Catalogue.Release(earlier);
        LogInfo($"The address goes on to the bundle loading of {operation.Location.PrimaryKey}");
        var loading = bundleOperationHandles[storageLocation] = Catalogue.Provide(operation.Location with { InternalId = address, ProviderId = ProviderId });
        await operation.Follow(loading);
        LogInfo("LoadingFinished");
    }

    void LogInfo(string text)
    {
        if (content.LogLevel == LogLevel.Log) Log.Info(text);
    }
}
