namespace Fenholt.Startup;

/// <summary>One content bundle of the game.</summary>
/// <param name="bundleName">The file name without its extension. It must not contain a dot.</param>
/// <param name="dependencies">Bundles that must be open before this one.</param>
public abstract record BundleConfig(string bundleName, params IReadOnlyList<BundleConfig> dependencies);

/// <summary>The main bundle of a scene.</summary>
public sealed record SceneBundleConfig(string bundleName, string sceneName, params IReadOnlyList<BundleConfig> dependencies)
    : BundleConfig(bundleName, dependencies);

public sealed record ResourcesBundleConfig(string bundleName, ResourcesBundleConfig.ResourceType resourceType, params IReadOnlyList<BundleConfig> dependencies)
    : BundleConfig(bundleName, dependencies)
{
    public enum ResourceType { Default, Music, Templates }
}
