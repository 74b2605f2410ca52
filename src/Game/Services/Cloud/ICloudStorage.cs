namespace Fenholt.Services;

/// <summary>Files that the operators of the game give out, in folders.</summary>
public interface ICloudStorage
{
    StorageReference Root => new(this, "");

    Task<StorageMetadata> GetMetadataAsync(string path);

    /// <summary>From where the file can be downloaded, with spaces and the like escaped.</summary>
    Task<string> GetDownloadUrlAsync(string path);

    Task<byte[]> GetBytesAsync(string path);
}

/// <summary>A place in the storage, where there may be a file or none.</summary>
public sealed record StorageReference(ICloudStorage Storage, string Path)
{
    const string Scheme = "cloud://";

    /// <summary>How a text names the place.</summary>
    public string Location => Scheme + Path;

    public static bool IsLocation(string text) => text.StartsWith(Scheme, StringComparison.Ordinal);
    public static StorageReference FromLocation(ICloudStorage storage, string location) => new(storage, location[Scheme.Length..]);

    public StorageReference Child(string name) => this with { Path = Path.Length == 0 ? name : $"{Path}/{name}" };

    /// <exception cref="CloudException">Nothing is there, or nobody answers.</exception>
    public Task<StorageMetadata> GetMetadataAsync() => Storage.GetMetadataAsync(Path);

    /// <inheritdoc cref="GetMetadataAsync"/>
    public Task<string> GetDownloadUrlAsync() => Storage.GetDownloadUrlAsync(Path);

    /// <inheritdoc cref="GetMetadataAsync"/>
    public Task<byte[]> GetBytesAsync() => Storage.GetBytesAsync(Path);
}

public sealed record StorageMetadata(long SizeBytes, DateTime UpdatedTime);
