namespace Fenholt.Startup;

/// <summary>The bundles that came with the program. They serve where neither the device nor the cloud has any.</summary>
/// <param name="packs">The folder of all packs.</param>
public sealed class ShippedPack(string packs, string appVersion)
{
    readonly string _folder = Path.Combine(packs, BundleInstruments.getPackNameByAppversion(appVersion));

    public bool Has(BundleConfig bundle) => File.Exists(PathOf(bundle));

    public string PathOf(BundleConfig bundle) => Path.Combine(_folder, $"{bundle.bundleName}.{CachedBundle.Extension}");

    public Task<GameVersionBundlesConfig?> ReadVersions() => GameVersionBundlesConfig.Read(Path.Combine(_folder, GameVersionBundlesConfig.FileName));

    /// <summary>For pages and pictures, which no start has prepared.</summary>
    public void OpenAll(BundleShelf shelf)
    {
        if (!Directory.Exists(_folder)) return;
        foreach (var path in Directory.GetFiles(_folder, "*." + CachedBundle.Extension)) shelf.Open(path);
    }
}
