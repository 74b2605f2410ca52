namespace Fenholt.Startup;

/// <summary>The bundles that came with the program. They are used if neither the device nor the cloud has any.</summary>
public sealed class ShippedPack
{
    readonly string _folder;

    /// <param name="packs">The folder with the packs of all versions.</param>
    public ShippedPack(string packs, string appVersion)
    {
        _folder = Path.Combine(packs, BundleInstruments.getPackNameByAppversion(appVersion));
        Versions = Task.Run(() => GameVersionBundlesConfig.Read(Path.Combine(_folder, GameVersionBundlesConfig.FileName)));
    }

    /// <summary>Read in the background, because every start needs it.</summary>
    public Task<GameVersionBundlesConfig?> Versions { get; }

    public bool Has(BundleConfig bundle) => File.Exists(PathOf(bundle));

    public string PathOf(BundleConfig bundle) => Path.Combine(_folder, $"{bundle.bundleName}.{CachedBundle.Extension}");

    /// <summary>For pages and pictures, which open without the usual start-up.</summary>
    public void OpenAll(BundleShelf shelf)
    {
        if (!Directory.Exists(_folder)) return;
        foreach (var path in Directory.GetFiles(_folder, "*." + CachedBundle.Extension)) shelf.Open(path);
    }
}
