namespace Fenholt.Startup;

/// <summary>
/// Remembers the exact addresses of files in the cloud's storage. Some code on the way unescapes them, and the storage
/// does not accept the result.
/// </summary>
public sealed class CloudStorageUrlCache(CloudContent content)
{
    readonly Lock _gate = new();
    readonly Dictionary<string, string> originalStorageUrl = [];

    /// <summary>Returns an address at once, and requests the exact one for <see cref="GetOriginalStorageUrl"/>.</summary>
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
