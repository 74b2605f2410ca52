namespace Fenholt.Services;

/// <summary>What the operators have put into the cloud's folder, and for all else what came with the game.</summary>
sealed class LocalStorage(string folder, string shipped, CloudConnection connection) : ICloudStorage
{
    public Task<StorageMetadata> GetMetadataAsync(string path) => Ask(path, static file => new StorageMetadata(file.Length, file.LastWriteTimeUtc));
    public Task<string> GetDownloadUrlAsync(string path) => Ask(path, static file => new Uri(file.FullName).AbsoluteUri);
    public Task<byte[]> GetBytesAsync(string path) => Ask(path, static file => SafeFile.Read(file.FullName));

    async Task<T> Ask<T>(string path, Func<FileInfo, T> work)
    {
        try { return await connection.Ask(CloudCalls.Storage, () => work(Find(path))); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { throw new CloudException(error.Message, error); }
    }

    /// <summary>A path may come from a file that others can write, and must not lead to anything else on this computer.</summary>
    FileInfo Find(string path)
    {
        foreach (var place in new[] { folder, shipped })
        {
            var file = new FileInfo(Path.Combine(place, path));
            if (file.Exists && file.FullName.StartsWith(Path.GetFullPath(place) + Path.DirectorySeparatorChar, StringComparison.Ordinal)) return file;
        }
        throw new CloudException($"There is no \"{path}\".");
    }
}
