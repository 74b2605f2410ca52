/*
 * Fetches the version list and the bundles of a pack from the cloud into the folder of
 * BundlesCache. The list is written to disk and then read back from there, so it passes the same
 * checks as a cached one and stays available to tryGetVersionConfigFromCache. Bundles are handed
 * to IBackgroundDownloads, and the caller gets the download that was started. Failures of the
 * cloud are logged and returned as null.
 */
namespace Fenholt.Startup;

public sealed partial class BundlesManager
{
    /// <summary>Downloads bundles from the cloud's storage into the cache.</summary>
    public sealed class RemoteLoader(BundlesCache cacheModule, IBackgroundDownloads downloads)
    {
        /// <returns>Null if there is none for this version of the game, or the cloud does not answer.</returns>
        public async Task<GameVersionBundlesConfig?> LoadGameVersionBundleConfig(StorageReference configRef)
        {
            // Asked before the download, so that a missing list ends here and the stored one stays
            // untouched.
            try { await configRef.GetMetadataAsync(); }
            catch (CloudException error)
            {
                Log.Error($"GameVersionBundlesConfig \"{GameVersionBundlesConfig.FileName}\" may not exist at location {configRef.Path}."
                    + $"\nException: {error.Message}");
                return null;
            }
            var path = cacheModule.getCacheSavePath() + GameVersionBundlesConfig.FileName;
            try { SafeFile.Write(path, await configRef.GetBytesAsync()); }
            catch (Exception error) when (error is CloudException or IOException or UnauthorizedAccessException)
            {
                Log.Error($"Something went wrong while downloading GameVersionBundlesConfig. \nException: {error.Message}");
                return null;
            }
            return await LoadFromStorage(path);
        }

        public Task<GameVersionBundlesConfig?> LoadFromStorage(string localPath) => Task.FromResult(GameVersionBundlesConfig.Read(localPath));

        public async Task<IBackgroundDownload?> StartLoadBundleBackgroundProcess(BundleConfig bundle, int version, StorageReference bundlePackRef)
        {
            // The name in the cloud has no version, the local one does: version 3 of "map.bundle"
            // is stored as "map_3.bundle".
            var remote = $"{bundle.bundleName}.{CachedBundle.Extension}";
            try { return downloads.Start(await bundlePackRef.Child(remote).GetDownloadUrlAsync(), cacheModule.PathOf(bundle.bundleName, version)); }
            catch (CloudException error)
            {
                Log.Error($"Bundle \"{remote}\" may not exist at location {bundlePackRef.Path}.\nException: {error.Message}");
                return null;
            }
        }
    }
}
