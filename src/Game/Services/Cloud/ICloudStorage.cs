namespace Fenholt.Services;

/// <summary>Files that the operators provide for download.</summary>
public interface ICloudStorage
{
    StorageReference Root => new(this, "");

    Task<StorageMetadata> GetMetadataAsync(string path);

    /// <summary>The download address of the file, with special characters escaped.</summary>
    Task<string> GetDownloadUrlAsync(string path);

    Task<byte[]> GetBytesAsync(string path);
}

/// <summary>A path in the storage. There may be no file at it.</summary>
public sealed record StorageReference(ICloudStorage Storage, string Path)
{
    const string Scheme = "cloud://";

    /// <summary>The path as a text that <see cref="IsLocation"/> recognises.</summary>
    public string Location => Scheme + Path;

    public static bool IsLocation(string text) => text.StartsWith(Scheme, StringComparison.Ordinal);
    public static StorageReference FromLocation(ICloudStorage storage, string location) => new(storage, location[Scheme.Length..]);

    public StorageReference Child(string name) => this with { Path = Path.Length == 0 ? name : $"{Path}/{name}" };

    /// <exception cref="CloudException">There is no such file, or the cloud does not answer.</exception>
    public Task<StorageMetadata> GetMetadataAsync() => Storage.GetMetadataAsync(Path);

    /// <inheritdoc cref="GetMetadataAsync"/>
    public Task<string> GetDownloadUrlAsync() => Storage.GetDownloadUrlAsync(Path);

    /// <inheritdoc cref="GetMetadataAsync"/>
    public Task<byte[]> GetBytesAsync() => Storage.GetBytesAsync(Path);
}

public sealed record StorageMetadata(long SizeBytes, DateTime UpdatedTime);
