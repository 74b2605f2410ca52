namespace Fenholt.Engine;

/// <summary>Fetches content from one kind of source.</summary>
public interface IContentProvider
{
    /// <summary>See <see cref="ContentLocation.ProviderId"/>.</summary>
    string ProviderId { get; }

    void Provide(ContentOperation operation);
    void Release(ContentLocation location, object? asset);
}

/// <summary>Downloads a bundle from an address and keeps it on the device.</summary>
public class BundleProvider(ContentCatalogue catalogue, IBackgroundDownloads downloads) : IContentProvider
{
    protected ContentCatalogue Catalogue => catalogue;

    public string ProviderId => GetType().FullName!;

    public virtual void Provide(ContentOperation operation) => _ = Fetch(operation);

    public virtual void Release(ContentLocation location, object? asset) { }

    async Task Fetch(ContentOperation operation)
    {
        try
        {
            var path = catalogue.PathOf(operation.Location);
            var download = downloads.Start(catalogue.AddressOf(operation.Location), path);
            if (!await operation.Await(download)) operation.Fail(new IOException(download.Error));
            else if (ContentBundle.Open(path) is { } bundle) operation.Complete(bundle);
            else operation.Fail(new InvalidDataException($"\"{operation.Location.PrimaryKey}\" cannot be opened."));
        }
        // Without this, the caller would wait for ever.
        catch (Exception error) { operation.Fail(error); }
    }
}
