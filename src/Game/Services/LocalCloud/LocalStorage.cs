namespace Fenholt.Services;

/// <summary>The files that the operators have put into the cloud's folder. Other files come from the game itself.</summary>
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

    /// <summary>Rejects paths that lead out of the folder, because they may come from files that others can write.</summary>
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
