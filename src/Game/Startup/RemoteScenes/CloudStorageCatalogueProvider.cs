using System.Security.Cryptography;
using System.Text;

namespace Fenholt.Startup;

/// <summary>Reads a small file from the cloud's storage.</summary>
public class CloudStorageHashProvider(CloudContent content) : IContentProvider
{
    public string ProviderId => GetType().FullName!;

    public void Provide(ContentOperation operation) => _ = Read(operation);

    public void Release(ContentLocation location, object? asset) { }

    protected virtual Task<byte[]> Read(string storageLocation) => content.Find(storageLocation).GetBytesAsync();

    async Task Read(ContentOperation operation)
    {
        try { operation.Complete(await Read(operation.Location.InternalId)); }
        catch (Exception error) when (error is CloudException or InvalidDataException) { operation.Fail(error); }
    }
}

/// <summary>Reads a catalogue. A second file with its hash shows whether it is complete.</summary>
public sealed class CloudStorageCatalogueProvider(CloudContent content) : CloudStorageHashProvider(content)
{
    protected override async Task<byte[]> Read(string storageLocation)
    {
        var (catalogue, hash) = (await base.Read(storageLocation), await base.Read(Path.ChangeExtension(storageLocation, ".hash")));
        return Convert.ToHexString(SHA256.HashData(catalogue)) == Encoding.UTF8.GetString(hash).Trim()
            ? catalogue
            : throw new InvalidDataException($"{storageLocation} has arrived damaged.");
    }
}
