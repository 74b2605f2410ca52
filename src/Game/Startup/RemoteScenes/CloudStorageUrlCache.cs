namespace Fenholt.Startup;

/// <summary>
/// Knows the exact form of the storage's addresses. Some of what they pass through decodes their escapes, and the storage
/// would not know them any more.
/// </summary>
public sealed class CloudStorageUrlCache(CloudContent content)
{
    readonly Lock _gate = new();
    readonly Dictionary<string, string> originalStorageUrl = [];

    /// <summary>Asks for the address ahead of time, and goes on with what is known by now.</summary>
    public string IdTransformFunc(ContentLocation location)
    {
        if (CloudContent.IsInCloud(location.InternalId)) _ = GetFirebaseUrl(location.InternalId);
        return content.Transform(location);
    }

    public string GetWebRequestFunc(string url)
    {
        var original = GetOriginalStorageUrl(url);
        if (original != url) Log.Info($"Restore to original URL: {original}");
        return original;
    }

    public async Task GetFirebaseUrl(string storageUrl)
    {
        try
        {
            var address = await content.GetDownloadUrlAsync(storageUrl).ConfigureAwait(false);
            lock (_gate) originalStorageUrl[Uri.UnescapeDataString(address)] = address;
        }
        catch (CloudException error) { Log.Error($"Could not get url for: {storageUrl}, {error.Message}"); }
    }

    public string GetOriginalStorageUrl(string url)
    {
        lock (_gate) return originalStorageUrl.GetValueOrDefault(url, url);
    }
}
